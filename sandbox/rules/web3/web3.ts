import { createHash, randomUUID } from 'node:crypto';
import { ed25519 } from '@noble/curves/ed25519.js';
import { secp256k1 } from '@noble/curves/secp256k1.js';
import { Refusal } from '../../answers.ts';
import type { Account, Exchange } from '../../exchange.ts';
import { ownerOf } from '../../retail/addresses.ts';
import { toText, toUnits } from '../amounts.ts';
import { callData, toAddress } from '../chains/abi.ts';
import { priceAt } from '../market.ts';
import { Chains, isNft, type Movement } from './chains.ts';
import { Custody } from './custody.ts';
import { type Collection, type Nft, nfts } from './nfts.ts';
import { Payments } from './payments.ts';
import { Pools } from './pools.ts';
import { Signatures } from './signatures.ts';
import { type Token, tokens } from './tokens.ts';

const DAY = 86_400_000;

export type CloudRecord = { cloud_storage: string; email: string };
type Wallet = {
  id: string;
  name: string;
  isListed: boolean;
  clouds: CloudRecord[];
  /** What the customer has said of tokens and collections; of all others the exchange decides. */
  shown: Map<Token | Collection, boolean>;
};

/** Offered to whoever follows no token yet. */
const SUGGESTED = [1, 201, 4, 7, 8, 1000, 2000, 3000];

const base64 = (record: object) => Buffer.from(JSON.stringify(record)).toString('base64url');

/** The wallets whose keys only their customers have, and the chains on which their money really is. */
export class Web3 {
  readonly custody = new Custody();
  readonly signatures = new Signatures(this.custody);
  readonly chains: Chains;
  readonly payments: Payments;
  readonly pools: Pools;
  private readonly exchange: Exchange;
  private readonly sessions = new Map<string, string>();
  private readonly wallets = new Map<string, Wallet>();
  private readonly watchlists = new Map<string, Token[]>();
  /** Beside what new customers are offered: ids of tokens for everybody, until they save their list. */
  suggestions: number[] = [];

  constructor(exchange: Exchange) {
    this.exchange = exchange;
    this.chains = new Chains(exchange.clock);
    this.chains.onDone = (movement) => this.credit(movement);
    this.payments = new Payments(this, () => exchange.clock.now());
    this.pools = new Pools(this.chains, (token) => this.price(token));
  }

  /** What has arrived at a customer's address at the exchange is theirs there, in the wallet that they have chosen. */
  private credit(movement: Movement): void {
    if (movement.kind !== 'transfer' || isNft(movement.asset) || !movement.asset.coin) return;
    const { asset, chain, from, to, units, id } = movement;
    const owner = ownerOf(this.exchange, chain, to);
    const { code, decimals, networks } = this.exchange.coin(asset.coin);
    const network = networks.find(({ name }) => name === chain);
    if (!owner || !network || units === 0n) return;
    this.exchange.history.add({
      account: owner.id,
      type: 'receive',
      received: {
        currency: code,
        units: toUnits(toText(units, asset.decimals), decimals),
        wallet: owner.receivesInPro ? 'pro' : undefined,
      },
      more: {
        reference_tx_id: `https://explorer.example/tx/${id}`,
        correspondent_address: { from_address: { address: from, currency: network.tokenSymbol } },
      },
    });
  }

  /** What the exchange has sent to an address arrives on the chain, where somebody here has a wallet to see it in. */
  async receive(chain: string, coin: string, address: string, amount: string): Promise<void> {
    const token = tokens.find((known) => known.chain === chain && known.coin === coin);
    const isOwn = ({ web3Wallet }: Account) =>
      Object.values(web3Wallet?.addresses ?? {}).some((own) => own.toLowerCase() === address.toLowerCase());
    if (token && [...this.exchange.accounts.values()].some(isOwn)) await this.pay(token, address, amount);
  }

  /** A token of its own; in it, the one for the kit that looks after the keys. */
  openSession({ id }: Account): string {
    const token = [{ alg: 'none' }, { id: randomUUID(), vendor: { token: this.custody.newToken(id) } }, {}]
      .map(base64)
      .join('.');
    this.sessions.set(token, id);
    return token;
  }

  isOpen = (token: string, { id }: Account): boolean => this.sessions.get(token) === id;
  endSessions = (): void => this.sessions.clear();

  walletOf = ({ id }: Account): Wallet | undefined => this.wallets.get(id);

  /** Begins a wallet, or goes on with the one that has been begun. */
  create(account: Account, name: string): { id: string; status: 'SUCCESS' | 'PENDING' } {
    const wallet = this.walletOf(account) ?? { id: randomUUID(), name, isListed: false, clouds: [], shown: new Map() };
    this.wallets.set(account.id, wallet);
    return { id: wallet.id, status: this.custody.keysOf(account.id)?.backup ? 'SUCCESS' : 'PENDING' };
  }

  /** A wallet is listed once its keys are made and secured. */
  async refresh(account: Account): Promise<void> {
    const wallet = this.walletOf(account);
    if (!wallet || wallet.isListed || !this.custody.keysOf(account.id)?.backup) return;
    wallet.isListed = true;
    const addresses = this.custody.addressesOf(account.id)!;
    account.web3Wallet = { hasBackup: wallet.clouds.length > 0, addresses };
    if (account.email === 'sari@dovra.test') await this.fill(account);
  }

  /** A friend has a wallet too, on a device that nobody here has. */
  private async befriend(friend: Account): Promise<void> {
    this.create(friend, `${friend.email}'s wallet`);
    const secret = createHash('sha256').update(friend.email).digest();
    const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex');
    const keys = { ecdsa: hex(secp256k1.getPublicKey(secret)), eddsa: hex(ed25519.getPublicKey(secret)) };
    this.custody.register(friend.id, keys);
    this.custody.keysOf(friend.id)!.backup ??= 'elsewhere';
    await this.refresh(friend);
  }

  saveCloud(account: Account, record: CloudRecord): void {
    const wallet = this.walletOf(account);
    if (!wallet) throw noWallet();
    wallet.clouds = [record, ...wallet.clouds.filter(({ cloud_storage }) => cloud_storage !== record.cloud_storage)];
    if (account.web3Wallet) account.web3Wallet.hasBackup = true;
  }

  /** What `npm start` promises its customer. */
  private async fill(account: Account): Promise<void> {
    const friend = this.exchange.account('budi@dovra.test');
    if (friend && !this.walletOf(friend)) await this.befriend(friend);
    const gifts = [
      [1, '0.5'],
      [101, '0.25'],
      [2, '500'],
      [201, '2'],
    ] as const;
    const money = gifts.map(([id, amount]) => {
      const token = tokens.find((known) => known.id === id)!;
      return [token, toUnits(amount, token.decimals)] as const;
    });
    await this.payAll(
      account,
      nfts.map((nft) => [nft, BigInt(nft.amount)]),
    );
    await this.payAll(account, money);
  }

  private async payAll(account: Account, gifts: (readonly [Token | Nft, bigint])[]): Promise<void> {
    await this.chains.begin();
    const pay = ([asset, units]: readonly [Token | Nft, bigint]) =>
      this.chains.pay(asset, this.addressOn(account, isNft(asset) ? asset.collection : asset), units);
    await Promise.all(gifts.map(pay));
    if (!this.chains.areBlocksHeld) await this.chains.mine();
  }

  /** While blocks are held, whatever is sent waits. */
  async holdBlocks(areHeld: boolean): Promise<void> {
    this.chains.areBlocksHeld = areHeld;
    if (areHeld) return this.chains.catchUp();
    await this.chains.begin();
    await this.chains.mine();
  }

  async setBaseFee(gwei: string): Promise<void> {
    await this.chains.begin();
    await this.chains.evm.ethereum.setBaseFee(toUnits(gwei, 9));
  }

  /** As strangers do who hope that their address is taken for another one. */
  async moveNothing(account: Account, to: string): Promise<void> {
    const token = tokens.find(({ symbol, chain }) => symbol === 'USDC' && chain === 'ethereum')!;
    await this.chains.begin();
    await this.chains.moveNothing(token, this.addressOn(account, token), to);
    if (!this.chains.areBlocksHeld) await this.chains.mine();
  }

  /** Lets a dapp handle the customer's NFTs, from another device. */
  async useDapp(account: Account): Promise<void> {
    await this.chains.begin();
    const { collection } = nfts.find((nft) => nft.collection.chain === 'ethereum')!;
    const data = callData('setApprovalForAll(address,bool)', toAddress(77n), true);
    const call = { to: this.chains.contractOf(collection)!, value: 0n, data };
    await this.chains.evm.ethereum.callAs(this.addressOn(account, collection), call);
    if (!this.chains.areBlocksHeld) await this.chains.mine();
  }

  /** Money from the exchange, to any address; it is there when this resolves, unless blocks are held back. */
  async pay(token: Token, to: string, amount: string): Promise<void> {
    await this.chains.begin();
    await this.chains.pay(token, to, toUnits(amount, token.decimals));
    if (!this.chains.areBlocksHeld) await this.chains.mine();
  }

  addressOn = ({ id }: Account, { chain }: Pick<Token, 'chain'>): string => {
    const addresses = this.custody.addressesOf(id);
    if (!addresses) throw noWallet();
    return chain === 'solana' ? addresses.solana : addresses.evm;
  };

  private addressesOf = (account: Account) => [
    this.addressOn(account, { chain: 'ethereum' }),
    this.addressOn(account, { chain: 'solana' }),
  ];

  /** What has happened to a wallet on its chains, and what waits to. */
  async movements(account: Account): Promise<(Movement & { isIncoming: boolean })[]> {
    await this.chains.begin();
    const own = this.addressesOf(account);
    return (await this.chains.movements(own)).map((each) => ({ ...each, isIncoming: !own.includes(each.from) }));
  }

  /** In the exchange's own order. */
  async nftsOf(account: Account): Promise<{ nft: Nft; units: bigint; isShown: boolean }[]> {
    await this.chains.begin();
    const held = this.chains.nftsOf(this.addressesOf(account));
    const shown = this.walletOf(account)?.shown;
    return nfts.flatMap((nft) => {
      const units = held.get(nft);
      const isShown = shown?.get(nft.collection) ?? !nft.collection.isSuspicious;
      return units ? { nft, units, isShown } : [];
    });
  }

  /** What a voucher has put aside for the wallet goes there as soon as it exists. */
  private async takeVouchers(account: Account): Promise<void> {
    for (const [code, units] of this.exchange.ledger.balances(account.id, ['web3'])) {
      const token = tokens.find(({ coin }) => coin === code);
      if (!token || units <= 0n) continue;
      this.exchange.ledger.post('web3', randomUUID(), [
        { account: account.id, wallet: 'web3', currency: code, units: -units },
      ]);
      await this.pay(token, this.addressOn(account, token), toText(units, this.exchange.coin(code).decimals));
    }
  }

  /** What a wallet lists, with what it holds: the dearest first, as customers look for that. */
  async balances(account: Account): Promise<{ token: Token; units: bigint; isShown: boolean }[]> {
    await this.takeVouchers(account);
    const shown = this.walletOf(account)?.shown;
    const met = new Set(
      (await this.movements(account)).flatMap((each) =>
        each.kind === 'call' ? [] : each.kind === 'swap' ? [each.asset, each.received] : [each.asset],
      ),
    );
    const listed = tokens.filter(
      (token) => (!token.isFromMarket && !token.isUnlisted) || shown?.has(token) || met.has(token),
    );
    const held = await Promise.all(
      listed.map(async (token) => {
        const units = await this.chains.balance(token, this.addressOn(account, token));
        return { token, units, isShown: shown?.get(token) ?? (token.isPinned === true || units > 0n) };
      }),
    );
    const worth = ({ token, units }: (typeof held)[number]) =>
      (this.price(token) ?? 0) * (Number(units) / 10 ** token.decimals);
    return held.sort((one, other) => worth(other) - worth(one));
  }

  watchlistOf({ id }: Account): { watched: Token[]; suggested: Token[] } {
    const watched = this.watchlists.get(id);
    const offered = watched ? this.suggestions : [...SUGGESTED, ...this.suggestions];
    return { watched: watched ?? [], suggested: tokens.filter((token) => offered.includes(token.id)) };
  }

  watch({ id }: Account, list: Token[]): void {
    this.watchlists.set(id, list);
    this.suggestions = [];
  }

  /** By how many per cent a price has moved since a time; undefined where there was none. */
  changeSince(token: Token, time: number): number | undefined {
    const [before, now] = [this.price(token, time), this.price(token)];
    return before && now ? ((now - before) / before) * 100 : undefined;
  }

  /** Rupiah for one; undefined for tokens that nobody trades, and for times before they existed. */
  price({ coin, price, symbol }: Token, time = this.exchange.clock.now()): number | undefined {
    if (coin) return this.exchange.market.price(coin, time);
    if (!price || (price.since && time < this.exchange.clock.now() - price.since * DAY)) return undefined;
    // Far below a rupiah the usual ticks would leave nothing.
    const scale = 1_000_000;
    return priceAt({ code: symbol, basePrice: price.base * scale, swing: price.swing }, time) / scale;
  }

  close = (): void => this.chains.close();
}

export const noWallet = () =>
  new Refusal(404, 'err_no_web3_wallet', {
    en: "You don't have a web3 wallet yet.",
    id: 'Kamu belum punya wallet Web3.',
  });
