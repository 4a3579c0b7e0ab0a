/*
 * Serves the web3 wallet itself: opening its session, creating and refreshing it, recording its
 * cloud backups, and telling which tokens it holds and shows. The handlers find the account, read
 * or change its state in `exchange.web3`, and shape the answer. `holdings` lists the tokens with
 * their balances, `find` looks up a single one by its contract, and the exported `withBalance`
 * describes one token for the other modules too. The last two await `web3.chains.begin()`
 * themselves before they read from the chains.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { payload, Refusal, signedIn, v3 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toText } from '../rules/amounts.ts';
import { blockchains, type Token, tokens } from '../rules/web3/tokens.ts';
import { type CloudRecord, noWallet } from '../rules/web3/web3.ts';
import { blockchainRecord, chainOf, chains, inWeb3, mayUseWeb3, tokenOf, tokenRecord } from './web3Records.ts';

/** The web3 wallet: its session, its creation, where its key is backed up, and what it holds. */
export function web3Wallet(server: FastifyInstance, exchange: Exchange) {
  const { web3 } = exchange;
  // Unlike `web3.walletOf`, this never returns nothing: it throws when there is no wallet or when
  // a given id is not its own. Several callers use it only for that refusal. Without an id any
  // wallet of the account will do.
  const walletOf = (account: Account, id?: string) => {
    const wallet = web3.walletOf(account);
    if (!wallet || (id !== undefined && wallet.id !== id)) throw noWallet();
    return wallet;
  };
  const listed = (account: Account) => {
    const wallet = web3.walletOf(account);
    const addresses = web3.custody.addressesOf(account.id);
    // A wallet appears only when it is marked as listed and custody has addresses for it. Until
    // then the answer is an empty list, not an error.
    if (!wallet?.isListed || !addresses) return { wallets: [] };
    const named = Object.entries(addresses).map(([chain_type, address]) => ({ chain_type, address }));
    return { wallets: [{ id: wallet.id, name: wallet.name, addresses: named }] };
  };

  server.post('/v3/web3wallet/auth', async (request) =>
    v3({ web3wallet_user_session: web3.openSession(mayUseWeb3(exchange, request)) }),
  );

  server.get('/v3/web3wallet/wallets', async (request) => v3(listed(inWeb3(exchange, request))));
  server.post('/v3/web3wallet/wallets', async (request) => {
    const { name } = request.body as { name: string };
    return v3(web3.create(inWeb3(exchange, request), name));
  });
  server.get('/v3/web3wallet/wallets/refresh', async (request) => {
    const account = inWeb3(exchange, request);
    // Awaited first, so that the list below tells the state after the refresh.
    await web3.refresh(account);
    return v3(listed(account));
  });

  /** Their own wallet, as the address book of the exchange lists it. */
  server.get('/v3/contact/web3-wallet', async (request) => {
    // Being signed in to the exchange is what this route asks for; it doesn't go through `inWeb3`
    // like the wallet's other routes.
    const { account } = signedIn(exchange, request);
    if (!web3.walletOf(account)?.isListed) return v3([]);
    return v3(
      chains.map((chain) => {
        const { name, image_url } = blockchainRecord(request, chain);
        return { name, image_url, address: web3.addressOn(account, { chain }) };
      }),
    );
  });

  // An account without a wallet gets an empty list here, not the refusal of `walletOf`.
  server.get('/v3/web3wallet/cloud-storage', async (request) =>
    v3({ cloud_storages: web3.walletOf(inWeb3(exchange, request))?.clouds ?? [] }),
  );
  const saveCloud = async (request: FastifyRequest) => {
    web3.saveCloud(inWeb3(exchange, request), payload(request) as CloudRecord);
    return v3({});
  };
  // Creating and replacing are the same to the server, so both methods share one handler.
  server.post('/v3/web3wallet/cloud-storage', saveCloud);
  server.put('/v3/web3wallet/cloud-storage', saveCloud);

  server.get('/v3/web3wallet/blockchains', async (request) => {
    inWeb3(exchange, request);
    return v3({ blockchains: chains.map((name) => blockchainRecord(request, name)) });
  });

  /** Every token that the wallet can show, with its balance. */
  const holdings = async (request: FastifyRequest, account: Account, id?: string) => {
    // Called before the balances are read, so a foreign wallet id is refused first. The settings
    // route gives no id and accepts the account's wallet as it is.
    walletOf(account, id);
    return (await web3.balances(account)).map(({ token, units, isShown }) => ({
      ...tokenRecord(exchange, request, token),
      balance: toText(units, token.decimals),
      is_shown: isShown,
    }));
  };
  server.get('/v3/web3wallet/wallets/:wallet/tokens', async (request) => {
    const { wallet } = request.params as { wallet: string };
    const tokens = await holdings(request, inWeb3(exchange, request), wallet);
    // Hidden tokens are dropped only here. The settings route returns them as well, or nobody
    // could switch them on again.
    return v3({ tokens: tokens.filter(({ is_shown }) => is_shown) });
  });
  server.get('/v3/web3wallet/wallets/:wallet/tokens/:token', async (request) => {
    const { wallet, token: id } = request.params as { wallet: string; token: string };
    const account = inWeb3(exchange, request);
    walletOf(account, wallet);
    return v3(await withBalance(exchange, request, account, tokenOf(id)));
  });

  server.get('/v3/web3wallet/token-settings', async (request) =>
    v3({ tokens: await holdings(request, inWeb3(exchange, request)) }),
  );
  server.put('/v3/web3wallet/token-settings/:token/show', async (request) => {
    const { shown } = walletOf(inWeb3(exchange, request));
    // Only the boolean `true` shows a token; a missing value or the text 'true' hides it. The
    // choice is stored either way and from then on outweighs the default in `withBalance`.
    shown.set(tokenOf((request.params as { token: string }).token), payload(request).show === true);
    return v3({});
  });

  /** By the address of its contract, whether anybody lists it or not. */
  const find = async (account: Account, { blockchain_id, contract_address }: Record<string, unknown>) => {
    walletOf(account);
    await web3.chains.begin();
    const chain = chainOf(blockchain_id);
    const address = String(contract_address).trim();
    // Solana addresses are base58, where upper and lower case are different characters, so they
    // must match exactly. In the hexadecimal addresses of EVM chains the case carries only a
    // checksum and is ignored.
    const isThere = (contract = '') =>
      chain === 'solana' ? contract === address : contract.toLowerCase() === address.toLowerCase();
    const found = tokens.find((token) => token.chain === chain && isThere(web3.chains.contractOf(token)));
    if (found) return found;
    const { name } = blockchains[chain];
    throw new Refusal(404, 'err_no_token_there', {
      en: `There is no token at this address on ${name}. Check the address and the network.`,
      id: `Tidak ada token di alamat ini di ${name}. Cek lagi alamat dan jaringannya.`,
    });
  };
  server.get('/v3/web3wallet/token-settings/info', async (request) => {
    const token = await find(inWeb3(exchange, request), request.query as Record<string, unknown>);
    return v3(tokenRecord(exchange, request, token));
  });
  server.post('/v3/web3wallet/token-settings', async (request) => {
    const account = inWeb3(exchange, request);
    const token = await find(account, payload(request));
    // Adding a token only marks it as shown, so doing it twice changes nothing, and it also brings
    // back one that was hidden.
    walletOf(account).shown.set(token, true);
    return v3(tokenRecord(exchange, request, token));
  });
}

/** A token as the wallet has it, if only none of it. */
export async function withBalance(exchange: Exchange, request: FastifyRequest, account: Account, token: Token) {
  const { web3 } = exchange;
  await web3.chains.begin();
  const units = await web3.chains.balance(token, web3.addressOn(account, token));
  // The customer's own choice wins, even when it is `false`, as `??` passes on only null or
  // undefined. Without a choice a token is shown when it is pinned or held: pinned with 0 units is
  // shown, unpinned with 0 is not.
  const is_shown = web3.walletOf(account)?.shown.get(token) ?? (token.isPinned === true || units > 0n);
  return { ...tokenRecord(exchange, request, token), balance: toText(units, token.decimals), is_shown };
}
