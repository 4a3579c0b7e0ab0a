import type { FastifyInstance, FastifyRequest } from 'fastify';
import { toText } from '../amounts.ts';
import { payload, Refusal, v3, verified } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { type Blockchain, blockchains, type Token, tokens } from '../web3/tokens.ts';
import { type CloudRecord, noWallet } from '../web3/web3.ts';

/** The customer of a request about their web3 wallet, for which they have a second token. */
export function inWeb3(exchange: Exchange, request: FastifyRequest): Account {
  const account = verified(exchange, request);
  const token = String(request.headers['x-web3wallet-auth'] ?? '').replace(/^Bearer /, '');
  if (exchange.web3.isOpen(token, account)) return account;
  const text = { en: 'Your web3 session has ended.', id: 'Sesi Web3 kamu sudah berakhir.' };
  throw new Refusal(401, 'err_web3_session', text);
}

const urlOf = (request: FastifyRequest) => `http://${request.host}`;

/** Its own coin stands for a chain. */
const coinOf = (chain: Blockchain) => tokens.find((token) => token.chain === chain && token.isNative)!;

export function blockchainRecord(request: FastifyRequest, chain: Blockchain) {
  const { id, name, type } = blockchains[chain];
  const { id: coin, symbol, name: coinName } = coinOf(chain);
  const explorer = `${urlOf(request)}/site/explorer/${chain}`;
  return {
    id,
    name,
    chain_type: type,
    image_url: `${urlOf(request)}/pictures/coins/${chain === 'solana' ? 'SOL' : 'ETH'}.svg`,
    blockchain_explorer_url: explorer,
    token_explorer_url: `${explorer}/token`,
    is_supports_nft: true,
    native_token: { id: coin, symbol, name: coinName },
  };
}

export function tokenRecord(exchange: Exchange, request: FastifyRequest, token: Token, isShown: boolean) {
  const price = exchange.web3.price(token);
  const { id: native, symbol } = coinOf(token.chain);
  return {
    id: token.id,
    name: token.name,
    symbol: token.symbol,
    decimal: token.decimals,
    image_url: token.coin ? `${urlOf(request)}/pictures/coins/${token.coin}.svg` : '',
    contract_address: exchange.web3.chains.contractOf(token),
    is_native_token: token.isNative ?? false,
    native_token: { id: native, symbol },
    // Never with an exponent.
    price: price === undefined ? undefined : price.toFixed(10).replace(/\.?0+$/, ''),
    state: token.isPinned ? 'PINNED' : 'LISTED',
    is_shown: isShown,
    blockchain: blockchainRecord(request, token.chain),
  };
}

/** The web3 wallet: its session, its creation, where its key is backed up, and what it holds. */
export function web3Wallet(server: FastifyInstance, exchange: Exchange) {
  const { web3 } = exchange;
  const walletOf = (account: Account, id?: string) => {
    const wallet = web3.walletOf(account);
    if (!wallet || (id !== undefined && wallet.id !== id)) throw noWallet();
    return wallet;
  };
  const listed = (account: Account) => {
    const wallet = web3.walletOf(account);
    const addresses = web3.custody.addressesOf(account.id);
    if (!wallet?.isListed || !addresses) return { wallets: [] };
    const named = Object.entries(addresses).map(([chain_type, address]) => ({ chain_type, address }));
    return { wallets: [{ id: wallet.id, name: wallet.name, addresses: named }] };
  };

  server.post('/v3/web3wallet/auth', async (request) =>
    v3({ web3wallet_user_session: web3.openSession(verified(exchange, request)) }),
  );

  server.get('/v3/web3wallet/wallets', async (request) => v3(listed(inWeb3(exchange, request))));
  server.post('/v3/web3wallet/wallets', async (request) => {
    const { name } = request.body as { name: string };
    return v3(web3.create(inWeb3(exchange, request), name));
  });
  server.get('/v3/web3wallet/wallets/refresh', async (request) => {
    const account = inWeb3(exchange, request);
    await web3.refresh(account);
    return v3(listed(account));
  });

  server.get('/v3/web3wallet/cloud-storage', async (request) =>
    v3({ cloud_storages: web3.walletOf(inWeb3(exchange, request))?.clouds ?? [] }),
  );
  const saveCloud = async (request: FastifyRequest) => {
    web3.saveCloud(inWeb3(exchange, request), payload(request) as CloudRecord);
    return v3({});
  };
  server.post('/v3/web3wallet/cloud-storage', saveCloud);
  server.put('/v3/web3wallet/cloud-storage', saveCloud);

  server.get('/v3/web3wallet/blockchains', async (request) => {
    inWeb3(exchange, request);
    return v3({
      blockchains: (Object.keys(blockchains) as Blockchain[]).map((name) => blockchainRecord(request, name)),
    });
  });

  /** Every token that the wallet can show, with its balance; what nobody lists only for who has added it. */
  const holdings = async (request: FastifyRequest, account: Account, id?: string) => {
    const { shown } = walletOf(account, id);
    const balances = await web3.balances(account);
    return balances
      .filter(({ token }) => !token.isUnlisted || shown.has(token.id))
      .map(({ token, units }) => ({
        ...tokenRecord(exchange, request, token, shown.get(token.id) ?? (token.isPinned || units > 0n)),
        balance: toText(units, token.decimals),
      }));
  };
  server.get('/v3/web3wallet/wallets/:wallet/tokens', async (request) => {
    const { wallet } = request.params as { wallet: string };
    const tokens = await holdings(request, inWeb3(exchange, request), wallet);
    return v3({ tokens: tokens.filter(({ is_shown }) => is_shown) });
  });
  server.get('/v3/web3wallet/wallets/:wallet/tokens/:token', async (request) => {
    const { wallet, token } = request.params as { wallet: string; token: string };
    const found = (await holdings(request, inWeb3(exchange, request), wallet)).find(({ id }) => String(id) === token);
    if (found) return v3(found);
    throw new Refusal(404, 'err_unknown_token', { en: "We don't know this token.", id: 'Token ini tidak dikenal.' });
  });
  server.get('/v3/web3wallet/token-settings', async (request) =>
    v3({ tokens: await holdings(request, inWeb3(exchange, request)) }),
  );
  server.put('/v3/web3wallet/token-settings/:token/show', async (request) => {
    const { shown } = walletOf(inWeb3(exchange, request));
    shown.set(Number((request.params as { token: string }).token), payload(request).show === true);
    return v3({});
  });
}
