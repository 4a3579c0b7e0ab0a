import { createHash } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { payload, Refusal, signedIn, v2, v3, verified } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import type { Coin, Network } from '../rules/coins.ts';
import { type NetworkName, networks } from '../rules/networks.ts';
import { fromBase58 } from '../rules/web3/base58.ts';

/** Always the same text for the same owner, so that nobody has to keep a list. */
function write(owner: string, characters: string, count: number): string {
  const bytes = createHash('sha512').update(owner).digest();
  return Array.from({ length: count }, (_, place) => {
    // The longest addresses have more characters than there are bytes.
    const byte = bytes[place % bytes.length]! + Math.floor(place / bytes.length) * 7;
    return characters[byte % characters.length];
  }).join('');
}

const writeAddress = (owner: string, name: NetworkName) => {
  const [start, characters, count] = networks[name].address;
  // Networks of one kind give a customer the same address.
  return start + write(`${owner} ${start}`, characters, count);
};

const memoOf = (name: NetworkName): string | undefined => (networks[name] as { memo?: string }).memo;

/** Where a customer receives: an address of their own, or one that everybody shares with a memo of their own. */
export function depositAddress({ id }: Pick<Account, 'id'>, name: NetworkName): { address: string; memo?: string } {
  const characters = memoOf(name);
  if (!characters) return { address: writeAddress(id, name) };
  return { address: writeAddress('everybody', name), memo: write(id, characters, 9) };
}

/** An address of the customer's own web3 wallet, whose keys the exchange doesn't have. */
export function web3Address({ id, web3Wallet }: Pick<Account, 'id' | 'web3Wallet'>, name: NetworkName): string {
  const { evm, solana } = web3Wallet?.addresses ?? {};
  const own = name === 'solana' ? solana : networks[name].address[0] === '0x' ? evm : undefined;
  return own ?? writeAddress(`web3 ${id}`, name);
}

/** Whether money can be sent there at all. */
export function isAddressOn(address: unknown, name: NetworkName): boolean {
  const [start, characters, count] = networks[name].address;
  // Addresses of web3 wallets may be shorter there.
  if (name === 'solana' && fromBase58(String(address))?.length === 32) return true;
  if (typeof address !== 'string' || !address.startsWith(start) || address.length !== start.length + count)
    return false;
  // Letters in capitals are a check of their own there.
  const rest = address.slice(start.length);
  return [...(start === '0x' ? rest.toLowerCase() : rest)].every((character) => characters.includes(character));
}

/** A coin on one of its networks, by the symbol that it has there. */
export function tokenOf(exchange: Exchange, symbol: unknown): { coin: Coin; network: Network } {
  for (const coin of exchange.coins) {
    const network = coin.networks.find(({ tokenSymbol }) => tokenSymbol === symbol);
    if (network) return { coin, network };
  }
  throw new Refusal(404, 'err_unknown_currency', {
    en: "We don't have this coin.",
    id: 'Koin ini tidak ada di Dovra.',
  });
}

/** Which customer gets what is sent there. */
export function ownerOf(
  exchange: Exchange,
  name: NetworkName,
  address: string,
  memo?: string | null,
): Account | undefined {
  const isSame = (one: string, other: string) =>
    address.startsWith('0x') ? one.toLowerCase() === other.toLowerCase() : one === other;
  return [...exchange.accounts.values()].find((account) => {
    const own = depositAddress(account, name);
    return isSame(own.address, address) && (own.memo ?? '') === (memo ?? '');
  });
}

/** Where crypto comes in, and whom an address belongs to. */
export function addresses(server: FastifyInstance, exchange: Exchange) {
  server.get('/v3/wallet/address/:symbol', async (request) => {
    const account = verified(exchange, request);
    const { coin, network } = tokenOf(exchange, (request.params as { symbol: string }).symbol);
    const isToken = networks[network.name].tokenType !== coin.code;
    return v3({
      ...depositAddress(account, network.name),
      contract_address: isToken ? writeAddress(`contract of ${network.tokenSymbol}`, network.name) : '',
      min_confirmation: isToken ? 12 : 2,
      idrt_fee_percentage: coin.code === 'IDR' ? '0.5' : '0',
      wallet_namespace_name: account.receivesInPro ? 'PRO' : 'RETAIL',
    });
  });

  server.post('/v3/blockchain/address/validate', async (request) => {
    signedIn(exchange, request);
    const { address, blockchains } = payload(request) as { address: string; blockchains: string[] };
    const named = Object.entries(networks) as [NetworkName, (typeof networks)[NetworkName]][];
    const valid = named.filter(([name]) => isAddressOn(address, name)).map(([, { blockchainName }]) => blockchainName);
    return v3({ valid_blockchains: blockchains.filter((name) => valid.includes(name)) });
  });

  /** Where an address is shared and no memo is given, some customer is named whose address it is as well. */
  server.get('/v2/tag/username', async (request) => {
    signedIn(exchange, request);
    const { address = '', currency, memo } = request.query as { address?: string; currency?: string; memo?: string };
    const { name } = tokenOf(exchange, currency).network;
    const anybody = [...exchange.accounts.values()][0]!;
    const isShared = Boolean(memoOf(name)) && depositAddress(anybody, name).address === address;
    const owner = isShared && !memo ? anybody : ownerOf(exchange, name, address, memo);
    return v2(owner ? { username: owner.username.username } : null);
  });

  /** Where incoming money goes: 2 is the retail wallet, 3 the Pro one. */
  server.get('/v3/wallet/default', async (request) =>
    v3({ wallet_namespace_id: verified(exchange, request).receivesInPro ? 3 : 2 }),
  );
  server.put('/v3/wallet/default', async (request) => {
    const account = verified(exchange, request);
    account.receivesInPro = (request.body as { wallet_namespace_id?: number }).wallet_namespace_id === 3;
    return v3({});
  });

  /** The customer's own web3 wallet, on the networks of a coin. */
  server.get('/v3/wallet/assets/:id/web3-wallet-addresses', async (request) => {
    const { account } = signedIn(exchange, request);
    const coin = exchange.coins.find(({ id }) => String(id) === (request.params as { id: string }).id);
    const own = (account.web3Wallet && coin?.networks) || [];
    return v3({
      web3_wallet_addresses: own.map(({ name, id }) => ({
        address: web3Address(account, name),
        crypto_asset_id: id,
        has_backup: account.web3Wallet!.hasBackup,
      })),
    });
  });
}
