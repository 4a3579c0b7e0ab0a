/*
 * Holds what the web3 routes share: who may ask, how ids from requests become chains and tokens,
 * and the records in which chains, tokens, collections and NFTs are sent. The records build on one
 * another, an NFT's on its collection's and that on its blockchain's, so a change to an inner one
 * shows in many answers. Their links are made from the host of the request, which is why the
 * request is passed along. Long lists are cut by pageOf.
 */
import type { FastifyRequest } from 'fastify';
import { Refusal, signedIn, verified } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toText } from '../rules/amounts.ts';
import { plain } from '../rules/web3/facts.ts';
import type { Collection, Nft } from '../rules/web3/nfts.ts';
import { type Blockchain, blockchains, coinOf, type Token, tokens } from '../rules/web3/tokens.ts';

/** A new web3 wallet is for verified customers. Whoever has one keeps it while they are verified again: the keys are theirs. */
export function mayUseWeb3(exchange: Exchange, request: FastifyRequest): Account {
  // The wallet decides: with one, being signed in is enough; without one, verified has the say.
  const { account } = signedIn(exchange, request);
  return exchange.web3.walletOf(account) ? account : verified(exchange, request);
}

/** The customer of a request about their web3 wallet, for which they have a second token. */
export function inWeb3(exchange: Exchange, request: FastifyRequest): Account {
  const account = mayUseWeb3(exchange, request);
  // The word Bearer is optional. A missing header becomes an empty text and goes through the same
  // check as any other token.
  const token = String(request.headers['x-web3wallet-auth'] ?? '').replace(/^Bearer /, '');
  if (exchange.web3.isOpen(token, account)) return account;
  const text = { en: 'Your web3 session has ended.', id: 'Sesi Web3 kamu sudah berakhir.' };
  throw new Refusal(401, 'err_web3_session', text);
}

const urlOf = (request: FastifyRequest) => `http://${request.host}`;

/**
 * Object.keys returns plain strings, so the cast gives the names back their type.
 */
export const chains = Object.keys(blockchains) as Blockchain[];

/** By the id that requests carry. */
export function chainOf(id: unknown): Blockchain {
  // The id is the exchange's own, not the chain number that dapps send, and Solana can be found by
  // it as well.
  const chain = chains.find((name) => blockchains[name].id === id);
  if (chain) return chain;
  throw new Refusal(404, 'err_unknown_network', {
    en: "We don't know this network.",
    id: 'Jaringan ini tidak dikenal.',
  });
}

/**
 * Ids are compared as text, so 7 and "7" find the same token. If a chain is given, a token with
 * that id on another chain does not count.
 */
export function tokenOf(id: unknown, chain?: Blockchain): Token {
  const token = tokens.find((known) => String(known.id) === String(id) && (!chain || known.chain === chain));
  if (token) return token;
  throw new Refusal(404, 'err_unknown_token', { en: "We don't know this token.", id: 'Token ini tidak dikenal.' });
}

export function blockchainRecord(request: FastifyRequest, chain: Blockchain) {
  const { id, name, type } = blockchains[chain];
  // Chains without a chainId get undefined, and the field is missing from the JSON.
  const chain_id = 'chainId' in blockchains[chain] ? String(blockchains[chain].chainId) : undefined;
  const { id: coin, symbol, name: coinName } = coinOf(chain);
  const explorer = `${urlOf(request)}/strangers/explorer/${chain}`;
  return {
    id,
    chain_id,
    name,
    chain_type: type,
    image_url: `${urlOf(request)}/pictures/networks/${chain}.svg`,
    blockchain_explorer_url: explorer,
    token_explorer_url: `${explorer}/token`,
    is_supports_nft: true,
    native_token: { id: coin, symbol, name: coinName },
  };
}

/** Strangers choose their own pictures, and some have none. */
function pictureOf({ coin, isFalse, isUnlisted, symbol }: Token): string {
  // The order decides: a token tied to a coin of the exchange shows that coin's picture, and an
  // unlisted one has none even if it is also marked false.
  if (coin) return `/pictures/coins/${coin}.svg`;
  if (isUnlisted) return '';
  return isFalse ? '/pictures/web3/tokens/false-USDC.svg' : `/pictures/web3/tokens/${symbol}.svg`;
}

/** What the exchange itself calls the same coin on the same network. */
const retailName = (exchange: Exchange, { coin, chain }: Token): string | undefined =>
  coin && exchange.coin(coin).networks.find(({ name }) => name === chain)?.tokenSymbol;

export function tokenRecord(exchange: Exchange, request: FastifyRequest, token: Token) {
  const price = exchange.web3.price(token);
  const { id: native, symbol } = coinOf(token.chain);
  // An empty picture stays empty in image_url; putting the host before it would make a link to
  // nowhere.
  const picture = pictureOf(token);
  return {
    id: token.id,
    name: token.name,
    symbol: token.symbol,
    decimal: token.decimals,
    image_url: picture && urlOf(request) + picture,
    contract_address: exchange.web3.chains.contractOf(token),
    is_native_token: token.isNative ?? false,
    native_token: { id: native, symbol },
    price: price === undefined ? undefined : plain(price, 10),
    currency: 'IDR',
    cfp_asset_name: retailName(exchange, token) ?? '',
    state: token.isPinned ? 'PINNED' : 'LISTED',
    blockchain: blockchainRecord(request, token.chain),
  };
}

/**
 * Contained in each NFT record too, so what is added here is repeated for every NFT in a list.
 */
export function collectionRecord(exchange: Exchange, request: FastifyRequest, collection: Collection) {
  const { id, name, description, chain, isVerified } = collection;
  return {
    id,
    name,
    description,
    state: isVerified ? 'VERIFIED' : 'UNVERIFIED',
    media: { type: 'image/svg+xml', value: `${urlOf(request)}/pictures/web3/collections/${id}.svg` },
    contract_address: exchange.web3.chains.contractOf(collection),
    contract_type: chain === 'solana' ? 'SPL' : 'ERC-1155',
    blockchain: blockchainRecord(request, chain),
  };
}

export function nftRecord(exchange: Exchange, request: FastifyRequest, nft: Nft, units: bigint) {
  const { collection, tokenId, name, hasBrokenPicture } = nft;
  // A broken picture points to the folder gone, under the same token number.
  const picture = `${urlOf(request)}/pictures/web3/nfts/${hasBrokenPicture ? 'gone' : collection.id}/${tokenId}.svg`;
  // Both sizes lead to the same SVG, which scales without loss.
  const media = (media_type: string) => ({ media_type, val: picture, mime_type: 'image/svg+xml' });
  // Attributes are given for verified collections alone. The ground follows from the number: token
  // 6 gives 6 % 4 = 2, which is Turmeric.
  return {
    id: nft.id,
    token_id: String(tokenId),
    name,
    amount: toText(units, 0),
    description: collection.description,
    attributes: collection.isVerified
      ? [
          { trait_type: 'Place', value: `${tokenId} of ${collection.names.length}`, display_type: 'string' },
          {
            trait_type: 'Ground',
            value: ['Indigo', 'Soga brown', 'Turmeric', 'Leaf green'][tokenId % 4],
            display_type: 'string',
          },
        ]
      : undefined,
    medias: [media('IMAGE_MEDIUM'), media('IMAGE_HIGH')],
    media_status: 'COMPLETED',
    collection: collectionRecord(exchange, request, collection),
  };
}

type Paged = { page?: string; limit?: string };

/** One of several pages, and which; the first has the number `first`. */
export function pageOf<Entry>(all: Entry[], request: FastifyRequest, first = 1) {
  // With first = 1, page=2 and limit=10 give place 1, thus entries 10 to 19 counted from 0. A
  // limit below 1 becomes 1, and a page before the first becomes the first.
  const { page, limit } = request.query as Paged;
  const size = Math.max(1, Number(limit ?? 10));
  const place = Math.max(0, Number(page ?? first) - first);
  // The number of the last page: 25 entries in tens give 3 when counting from 1, and 2 when
  // counting from 0. An empty list still has one page. A page past the end gives no entries but
  // keeps its number.
  const total_pages = Math.max(1, Math.ceil(all.length / size)) - 1 + first;
  return { entries: all.slice(place * size, (place + 1) * size), pagination: { page: place + first, total_pages } };
}
