import { randomUUID } from 'node:crypto';
import { toText, toUnits } from '../amounts.ts';
import { Refusal } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { priceAt } from '../market.ts';
import { Chains } from './chains.ts';
import { Custody } from './custody.ts';
import { type Token, tokens } from './tokens.ts';

const DAY = 86_400_000;

export type CloudRecord = { cloud_storage: string; email: string };
type Wallet = { id: string; name: string; isListed: boolean; clouds: CloudRecord[]; shown: Map<number, boolean> };

const base64 = (record: object) => Buffer.from(JSON.stringify(record)).toString('base64url');

/** The wallets whose keys only their customers have, and the chains on which their money really is. */
export class Web3 {
  readonly custody = new Custody();
  readonly chains: Chains;
  private readonly exchange: Exchange;
  private readonly sessions = new Map<string, string>();
  private readonly wallets = new Map<string, Wallet>();

  constructor(exchange: Exchange) {
    this.exchange = exchange;
    this.chains = new Chains(exchange.clock);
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

  saveCloud(account: Account, record: CloudRecord): void {
    const wallet = this.walletOf(account);
    if (!wallet) throw noWallet();
    wallet.clouds = [record, ...wallet.clouds.filter(({ cloud_storage }) => cloud_storage !== record.cloud_storage)];
    if (account.web3Wallet) account.web3Wallet.hasBackup = true;
  }

  /** What `npm start` promises its customer. */
  private async fill(account: Account): Promise<void> {
    await this.pay(account, 1, '0.5');
    await this.pay(account, 101, '0.25');
    await this.pay(account, 2, '500');
    await this.pay(account, 201, '2');
  }

  /** Money for a wallet, from the exchange; it is there when this resolves. */
  async pay(account: Account, id: number, amount: string): Promise<void> {
    await this.chains.begin();
    const token = tokens.find((known) => known.id === id)!;
    await this.chains.pay(token, this.addressOn(account, token), toUnits(amount, token.decimals));
    await this.chains.mine();
  }

  addressOn({ id }: Account, { chain }: Pick<Token, 'chain'>): string {
    const addresses = this.custody.addressesOf(id);
    if (!addresses) throw noWallet();
    return chain === 'solana' ? addresses.solana : addresses.evm;
  }

  /** What a voucher has put aside for the wallet goes there as soon as it exists. */
  private async takeVouchers(account: Account): Promise<void> {
    for (const [code, units] of this.exchange.ledger.balances(account.id, ['web3'])) {
      const token = tokens.find(({ coin }) => coin === code);
      if (!token || units <= 0n) continue;
      this.exchange.ledger.post('web3', randomUUID(), [
        { account: account.id, wallet: 'web3', currency: code, units: -units },
      ]);
      await this.pay(account, token.id, toText(units, this.exchange.coin(code).decimals));
    }
  }

  /** All that a wallet can hold, with what it holds. */
  async balances(account: Account): Promise<{ token: Token; units: bigint }[]> {
    await this.chains.begin();
    await this.takeVouchers(account);
    return Promise.all(
      tokens.map(async (token) => ({
        token,
        units: await this.chains.balance(token, this.addressOn(account, token)),
      })),
    );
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
