/*
 * Tells customers what happened in their web3 wallet, as a filtered list in pages and as a detail
 * of one entry. Both start from the entries that payments gives and sort them by kind: transfer,
 * approval, swap or call. The list uses listed for a short form, the detail uses deedOf for a full
 * one, which bodyOf then fits to EVM chains or Solana. The detail route also answers for signed
 * messages, which are not payments and are looked up first.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { toText } from '../rules/amounts.ts';
import { isNft } from '../rules/web3/chains.ts';
import { plain } from '../rules/web3/facts.ts';
import type { Nft } from '../rules/web3/nfts.ts';
import type { Entry } from '../rules/web3/payments.ts';
import { type Blockchain, blockchains, coinOf, type Token } from '../rules/web3/tokens.ts';
import { blockchainRecord, inWeb3, nftRecord, pageOf, tokenRecord } from './web3Records.ts';

/**
 * Query values arrive as text, so the filter compares ids as text too.
 */
type Filter = { blockchain_id?: string; token_id?: string; tx_type?: string };

/** A dapp, as far as the exchange knows it. */
const DAPP = 'Pasar Seni';

/**
 * An incoming NFT gives RECEIVE_NFT, an outgoing token SEND_FT. The other kinds have one fixed
 * name each, whatever the asset.
 */
function typeOf(entry: Entry): string {
  if (entry.kind === 'transfer') return `${entry.isIncoming ? 'RECEIVE' : 'SEND'}_${isNft(entry.asset) ? 'NFT' : 'FT'}`;
  return { approval: 'SWAP_TOKEN_APPROVE', swap: 'SWAP', call: 'CONTRACT_CALL' }[entry.kind];
}

/**
 * The coarser names that the tx_type filter takes. Approvals fall under swap, so whoever filters
 * for swaps sees the permissions as well.
 */
function groupOf({ kind, isIncoming }: Entry): string {
  if (kind === 'transfer') return isIncoming ? 'receive' : 'send';
  return kind === 'call' ? 'contract_call' : 'swap';
}

/**
 * A swap counts with both its sides, so filtering by either token finds it. A call has no asset of
 * its own but a list of changes, which may be empty.
 */
function assetsOf(entry: Entry): (Token | Nft)[] {
  if (entry.kind === 'call') return entry.changes.map(({ asset }) => asset);
  return entry.kind === 'swap' ? [entry.asset, entry.received] : [entry.asset];
}

/** What has happened in a web3 wallet, as its chains tell it. */
export function web3History(server: FastifyInstance, exchange: Exchange) {
  const { payments, chains, signatures } = exchange.web3;
  const hostOf = (request: FastifyRequest) => `http://${request.host}`;

  /** No more than lists show of it. */
  function listedToken(request: FastifyRequest, asset: Token) {
    // Built from the full record and then cut down, so prices and pictures agree with those of
    // other answers.
    const { symbol, price, image_url, blockchain } = tokenRecord(exchange, request, asset);
    return { symbol, price, image_url, blockchain: { name: blockchain.name, image_url: blockchain.image_url } };
  }

  // The key in the result (contracts, nfts, approves, tokens or swaps) tells the kind, and the
  // caller spreads it beside the transaction. The helper allowance is a const declared further
  // down, which works because this runs on requests, after the setup has finished.
  function listed(request: FastifyRequest, entry: Entry) {
    const token = (asset: Token) => listedToken(request, asset);
    if (entry.kind === 'call') {
      return { contracts: [{ dapp: { name: DAPP, logo: `${hostOf(request)}/pictures/web3/tokens/WAYANG.svg` } }] };
    }
    // Calls have left by now, so the entry has an asset. NFTs leave next, because the lines after
    // them need the decimals of a token.
    const { asset, units, from, to } = entry;
    if (isNft(asset))
      return { nfts: [{ amount: toText(units, 0), from, to, nft: nftRecord(exchange, request, asset, units) }] };
    const amount = toText(units, asset.decimals);
    if (entry.kind === 'approval')
      return { approves: [{ token_amount: allowance(units, asset), token: token(asset) }] };
    if (entry.kind === 'transfer') return { tokens: [{ amount, from, to, token: token(asset) }] };
    // What remains is a swap: units were given in asset, receivedUnits were got in received, each
    // with its own decimals.
    const { received, receivedUnits } = entry;
    return {
      swaps: [
        {
          in_token: token(asset),
          out_token: token(received),
          in_token_amount: amount,
          out_token_amount: toText(receivedUnits, received.decimals),
        },
      ],
    };
  }

  server.get('/v3/web3wallet/transaction/history/:wallet', async (request) => {
    const { blockchain_id, token_id, tx_type } = request.query as Filter;
    const all = await payments.history(inWeb3(exchange, request));
    // A filter that is missing or empty lets everything pass, and those given must all hold. NFTs
    // never match a token_id, even if their id reads the same.
    const wanted = all.filter(
      (entry) =>
        (!blockchain_id || blockchains[entry.chain].id === blockchain_id) &&
        (!token_id || assetsOf(entry).some((asset) => !isNft(asset) && String(asset.id) === token_id)) &&
        (!tx_type || tx_type === 'all' || tx_type === groupOf(entry)),
    );
    // Pages count from 0 here. With 25 entries and a limit of 10, total_pages is 2, the number of
    // the last page and not how many there are.
    const { entries, pagination } = pageOf(wanted, request, 0);
    const transactions = entries.map((entry) => ({
      transaction: {
        id: entry.id,
        transaction_type: typeOf(entry),
        transaction_status: entry.status,
        created_at: new Date(entry.time).toISOString(),
        blockchain: blockchainRecord(request, entry.chain),
      },
      ...listed(request, entry),
    }));
    return v3({ transactions, pagination });
  });

  /** In whole tokens; a permission without an end keeps its own number. */
  const allowance = (units: bigint, { decimals }: Token) =>
    units === 2n ** 256n - 1n ? String(units) : toText(units, decimals);

  // An unknown price stays undefined, so that the JSON answer leaves it out instead of claiming a
  // price of 0.
  const priceOf = (asset: Token) => {
    const price = exchange.web3.price(asset);
    return price === undefined ? undefined : plain(price, 10);
  };

  // The picture goes out under two names, image and image_url, with the same address in both.
  function tokenDetail(request: FastifyRequest, asset: Token) {
    const { name, symbol, image_url, decimal, contract_address, blockchain } = tokenRecord(exchange, request, asset);
    return { name, symbol, image: image_url, image_url, decimal, contract_address, blockchain, price: priceOf(asset) };
  }

  // While nothing is known to be paid, total_fee is left out, and so are the fee type and price if
  // the entry has no prices. As when fees are chosen, the presence of gasPrice tells legacy from
  // dynamic.
  function gas({ chain, fee: { limit, prices, paid } }: Entry) {
    // EVM prices and fees are in wei, so 21000000000000 units are 0.000021 of the coin.
    const price = (units: bigint) => toText(units, 18);
    return {
      enriched_token: { symbol: coinOf(chain).symbol, price: priceOf(coinOf(chain)) },
      total_fee: paid === undefined ? undefined : price(paid),
      string: prices && ('gasPrice' in prices ? 'legacy' : 'dynamic'),
      limit: { submitted: limit === undefined ? undefined : Number(limit) },
      price:
        prices &&
        ('gasPrice' in prices ? { price: price(prices.gasPrice) } : { max_fee_per_gas: price(prices.maxFeePerGas) }),
    };
  }

  /** What it did; the same on every chain, under names that begin differently. */
  function deedOf(request: FastifyRequest, entry: Entry) {
    // The contract's address comes from the entry itself; the effects are the changes stored with
    // it, signs included.
    if (entry.kind === 'call') {
      const dapp = { name: DAPP, logo_url: `${hostOf(request)}/pictures/web3/tokens/WAYANG.svg` };
      const balance_changes = entry.changes.map(({ asset, units }) =>
        isNft(asset)
          ? { diff: String(units), nft: nftRecord(exchange, request, asset, units) }
          : { diff: toText(units, asset.decimals), token: tokenDetail(request, asset) },
      );
      return { sc: { contract_address: entry.to, dapp, effects: { balance_changes } } };
    }
    // The same order as in listed: calls first, then NFTs, then what has decimals.
    const { asset, units, from, to } = entry;
    if (isNft(asset)) {
      return { nft: { amount: Number(units), from, to, nft_token: nftRecord(exchange, request, asset, units) } };
    }
    const amount = toText(units, asset.decimals);
    const enriched_token = tokenDetail(request, asset);
    if (entry.kind === 'transfer') return { ft: [{ amount, enriched_token, from, to }] };
    if (entry.kind === 'approval') return { approve: [{ amount: allowance(units, asset), token: enriched_token }] };
    const { received, receivedUnits } = entry;
    const out_token = { ...tokenDetail(request, received), amount: toText(receivedUnits, received.decimals) };
    // Lists with one element are what EVM answers carry; bodyOf takes the swap out of its list for
    // Solana.
    return { swap: [{ in_token: { ...enriched_token, amount }, out_token, slippage: entry.slippage }] };
  }

  // With the prefix evm, a deed { ft: [...] } becomes { evm_ft: [...] }; with sol it becomes {
  // sol_ft: [...] }.
  const named = (prefix: string, deed: object) =>
    Object.fromEntries(Object.entries(deed).map(([name, value]) => [`${prefix}_${name}`, value]));

  function bodyOf(request: FastifyRequest, entry: Entry) {
    const transaction_type = typeOf(entry);
    const deed = deedOf(request, entry);
    if (entry.chain !== 'solana') {
      return { chain_evm: { transaction_type, gas: gas(entry), ...named('evm', deed) } };
    }
    // A Solana fee that is not known yet shows as 0, whereas the EVM form leaves total_fee out.
    const { symbol, decimals } = coinOf('solana');
    const fee = {
      amount: toText(entry.fee.paid ?? 0n, decimals),
      native_token_symbol: symbol,
      price: priceOf(coinOf('solana')),
    };
    // There a swap is no list, and what a dapp did lies deeper.
    const own =
      'swap' in deed
        ? { swap: deed.swap?.[0] }
        : 'sc' in deed
          ? {
              sc: { dapp: deed.sc?.dapp, metadata: { effects: deed.sc?.effects }, signature_value: entry.signature },
            }
          : deed;
    return { chain_sol: { transaction_type, fee, ...named('sol', own) } };
  }

  const explorer = (request: FastifyRequest, chain: Blockchain, hash: string) =>
    `${hostOf(request)}/strangers/explorer/${chain}/tx/${hash}`;

  server.get('/v3/web3wallet/transaction/detail/:id', async (request) => {
    const account = inWeb3(exchange, request);
    const asked = (request.params as { id: string }).id;
    // An id may belong to a signature request or to a payment. Messages can be answered at once,
    // without waiting for the chains.
    const message = signatures.find(account, asked);
    if (message) {
      // Undefined until the message is signed, which is also why the status is then INITIATED. The
      // value itself is shown for Solana messages alone.
      const signature_value = message.value?.toString('base64');
      return v3({
        transaction_id: asked,
        status: message.value ? 'COMPLETED' : 'INITIATED',
        chain_type: message.kind === 'eddsa' ? 'solana' : 'evm',
        created_at: new Date(message.time).toISOString(),
        ...(message.kind === 'eddsa' && { chain_sol: { sol_message: { signature_value } } }),
      });
    }
    await chains.begin();
    // Looked up with the account, and nothing found ends in a 404.
    const entry = await payments.entry(account, asked);
    if (!entry) {
      const text = { en: "We can't find this transaction.", id: 'Transaksi ini tidak ditemukan.' };
      throw new Refusal(404, 'err_unknown_transaction', text);
    }
    const { id, chain, status, hash, time } = entry;
    const { name, type } = blockchains[chain];
    return v3({
      transaction_id: id,
      status,
      chain_type: type,
      tx_hash: exchange.switches.areHashesHeld ? undefined : hash,
      created_at: new Date(time).toISOString(),
      blockchain: { name, image: blockchainRecord(request, chain).image_url },
      blockchain_explorer_url: hash && explorer(request, chain, hash),
      ...bodyOf(request, entry),
    });
  });
}
