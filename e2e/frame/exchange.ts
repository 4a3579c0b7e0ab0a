import { expect } from '@playwright/test';
import type {
  Account,
  AccountFields,
  Balances,
  Exchange,
  LoggedRequest,
  Message,
  Plan,
  Ticket,
} from '../../sandbox/exchange.ts';
import type { Wanted as FuturesOrder } from '../../sandbox/rules/futures/orders.ts';
import type { Language } from './looks.ts';

/** The exchange as a journey sees it: it opens accounts, reads what customers are sent, and causes trouble. */
export class ExchangeDesk {
  readonly url: string;
  private readonly language: Language;

  constructor(url: string, language: Language) {
    this.url = url;
    this.language = language;
  }

  /** Somebody who has an account already; each journey makes its own. */
  async hasCustomer(fields: Partial<AccountFields> = {}): Promise<Account> {
    return this.post('accounts', {
      email: `sari.${crypto.randomUUID().slice(0, 8)}@dovra.test`,
      password: 'Kawung-2026',
      email_verified: true,
      preference_language: this.language,
      ...fields,
    });
  }

  /** The customer that `npm start` greets with: money, coins, friends, open orders and half a year behind her. */
  async hasSari(): Promise<Account> {
    const { email } = await this.post('sari', {});
    return this.post('accounts', { email, preference_language: this.language });
  }

  /** What the exchange knows of a customer. */
  async accountOf(email: string): Promise<Account & { balances: Balances }> {
    const accounts: (Account & { balances: Balances })[] = await (await fetch(`${this.url}/sandbox/accounts`)).json();
    return accounts.find((account) => account.email === email)!;
  }

  /** What the customer holds from now on, by currency. */
  pays({ email }: Pick<Account, 'email'>, balances: Balances) {
    return this.post('accounts', { email, balances });
  }

  /** What Pro offers from now on: `{ status: 'MAINTENANCE' }`, `{ features: { trade: 'OFF' } }`. */
  offersInPro(status: Partial<Exchange['proStatus']>) {
    return this.post('pro-status', status);
  }

  /** The customer has a past: a transaction of every kind and in every state, or that many deposits. */
  hasRecords({ email }: Pick<Account, 'email'>, deposits?: number) {
    return this.post('records', { email, deposits });
  }

  /** Everything that can happen to money in Pro has happened to the customer's. */
  hasProRecords({ email }: Pick<Account, 'email'>) {
    return this.post('records', { email, isPro: true });
  }

  /** A friend of the customer has traded on each of so many days, which earns the customer 10,000 rupiah each time. */
  hasFriendWhoTrades({ email }: Pick<Account, 'email'>, days: number) {
    return this.post('records', { email, friendTrades: days });
  }

  /** Takes a coin out of the catalogue; who holds it keeps it. */
  delists(code: string) {
    return this.post('coins', { [code]: { isGone: true } });
  }

  /** Trading of a coin opens in so many minutes, or has opened already. */
  lists(code: string, inMinutes: number) {
    return this.post('coins', { [code]: { listedAt: new Date(Date.now() + 60_000 * inMinutes).toISOString() } });
  }

  /** A transfer or payment arrives: at a bank, from an e-wallet, or by QRIS. */
  receives({ email }: Pick<Account, 'email'>, payment: { channel: string; amount?: number }) {
    return this.post('till', { email, ...payment });
  }

  /** Somebody sends crypto to the customer's own address. */
  receivesCrypto({ email }: Pick<Account, 'email'>, currency: string, amount: string) {
    return this.post('till', { email, currency, amount });
  }

  /** Somebody pays to the customer's own web3 wallet: `{ network: 'ethereum', currency: 'USDC', amount: '25' }`. */
  paysOnChain({ email }: Pick<Account, 'email'>, payment: { network: string; currency: string; amount: string }) {
    return this.post('till', { email, ...payment });
  }

  /** The address of a token on one of the web3 wallet's networks. */
  async contractOf(network: string, symbol: string): Promise<string> {
    const tokens: { network: string; symbol: string; address: string }[] = await (
      await fetch(`${this.url}/sandbox/web3`)
    ).json();
    return tokens.find((token) => token.network === network && token.symbol === symbol)!.address;
  }

  /** What the web3 wallet of a customer has on a chain, and its address there. */
  async holdsOnChain(email: string, network: string, symbol: string): Promise<{ owner: string; balance: string }> {
    const tokens = await (await fetch(`${this.url}/sandbox/web3?email=${email}`)).json();
    return tokens.find((token: Record<string, string>) => token.network === network && token.symbol === symbol);
  }

  /** No transaction on the chains of web3 gets into a block until they are let go. */
  holdsBlocks(areBlocksHeld: boolean) {
    return this.post('web3', { areBlocksHeld });
  }

  /** What a token costs where web3 wallets swap it, as a share of its price on the market: `{ KOPI: 0.9 }`. */
  movesPools(poolPrices: Record<string, number>) {
    return this.post('web3', { poolPrices });
  }

  /** What Ethereum takes at least for a unit of gas from now on, in GWEI. */
  asksForGas(baseFee: string) {
    return this.post('web3', { baseFee });
  }

  /** The customer's latest send reaches the end of its way, or is refused there. */
  settlesSend({ email }: Pick<Account, 'email'>, hasArrived = true) {
    return this.post('chain', { email, hasArrived });
  }

  /** The bank has paid the customer's latest withdrawal out, or has refused it. */
  settlesWithdrawal({ email }: Pick<Account, 'email'>, hasArrived = true) {
    return this.post('bank', { email, hasArrived });
  }

  /** Time passes for the exchange, and all that falls due on the way happens; the customer's device stays behind. */
  letsPass(time: { days?: number; hours?: number; minutes?: number; seconds?: number }) {
    return this.post('clock', time);
  }

  /** Sets prices, which then stand still; with null the market moves freely again. */
  setsPrices(prices: Record<string, number | null>) {
    return this.post('prices', prices);
  }

  /** What the customer has in Pro from now on; other currencies stay as they are. */
  paysIntoPro({ email }: Pick<Account, 'email'>, balances: Balances) {
    return this.post('pro-money', { email, balances });
  }

  /** What the customer orders in futures on another device. */
  placesInFutures({ email }: Pick<Account, 'email'>, order: Omit<FuturesOrder, 'client_order_id'>) {
    return this.post('futures-order', { email, ...order });
  }

  /**
   * Something happens to the customer's futures: `{ fillShare: 1 }` fills the order that has waited last, and
   * `{ pastFunding: { days: 7 } }` has happened already.
   */
  changesFutures({ email }: Pick<Account, 'email'>, what: { fillShare?: number; pastFunding?: { days: number } }) {
    return this.post('futures-records', { email, ...what });
  }

  /** The next stop loss or take profit of a futures order is refused. */
  refusesNext(kind: 'TAKE_PROFIT' | 'STOP_LOSS') {
    return this.post('futures', { refuse: [kind] });
  }

  /** Ends both streams of Pro, as a restart does. */
  async endsStreams() {
    for (const end of ['pro', 'perps']) await this.post('streams', { end });
  }

  /** What the customer does on another device, such as placing an order. */
  async does({ email }: Pick<Account, 'email'>, method: string, path: string, payload?: object, headers = {}) {
    const { token } = await this.post('sessions', { email });
    const answer = await fetch(`${this.url}/retail${path}`, {
      method,
      headers: {
        authorization: `Bearer ${token}`,
        'x-timezone-offset': '7',
        ...headers,
        ...(payload && { 'content-type': 'application/json' }),
      },
      // Some requests have their fields in a wrapper, others bare.
      body: payload && JSON.stringify({ ...payload, payload }),
    });
    if (!answer.ok) throw new Error(`The exchange refused ${path}: ${await answer.text()}`);
    return answer.json();
  }

  /** How often the app asks for prices, and what is slow or lost. */
  switches(switches: Partial<Exchange['switches']>) {
    return this.post('switches', switches);
  }

  /** What can be done with a token: `{ USDT_BSC: { isReceiveBlockchainEnabled: false } }`. */
  opensTokens(settings: Exchange['tokenSettings']) {
    return this.post('tokens', settings);
  }

  /** Terms of Earn that are otherwise than usual: `{ earn: { BTC: { is_maintenance: true } } }`. */
  changesEarn(changes: Exchange['earn']['changes']) {
    return this.post('earn', changes);
  }

  /** What experiments have decided for everybody: `{ 'disable-firestore': 'on' }`. */
  tries(experiments: Exchange['experiments']) {
    return this.post('experiments', experiments);
  }

  /** What the exchange says of the customer's identity from now on. */
  decides({ email }: Pick<Account, 'email'>, kyc: AccountFields['kyc']) {
    return this.post('accounts', { email, kyc });
  }

  /** The same of the data that futures need. */
  decidesOnFutures({ email }: Pick<Account, 'email'>, futuresKyc: AccountFields['futuresKyc']) {
    return this.post('accounts', { email, futuresKyc });
  }

  /** Takes every device off the customer's account, as another device could. */
  removesDevices({ email }: Pick<Account, 'email'>) {
    return this.post('accounts', { email, devices: [] });
  }

  /** What was sent last to an address or a number; waits until something was. */
  async lastMessageTo(to: string): Promise<Message> {
    let message: Message | undefined;
    await expect(async () => {
      const outbox: Message[] = await (await fetch(`${this.url}/sandbox/outbox`)).json();
      message = outbox.findLast((sent) => sent.to === to);
      expect(message, `a message to ${to}`).toBeDefined();
    }).toPass({ timeout: 60_000 });
    return message!;
  }

  /** What the app has asked for so far at such addresses. */
  async requestsTo(address = ''): Promise<LoggedRequest[]> {
    const log: LoggedRequest[] = await (await fetch(`${this.url}/sandbox/log`)).json();
    return log.filter(({ url }) => url.includes(address));
  }

  /** What support was asked for. */
  async tickets(): Promise<Ticket[]> {
    return (await fetch(`${this.url}/sandbox/tickets`)).json();
  }

  /** The next matching requests are delayed, refused, dropped or answered as planned. */
  plans(plan: Partial<Plan> & Pick<Plan, 'url'>) {
    return this.post('plan', plan);
  }

  /** All that was planned is over. */
  async recovers() {
    await fetch(`${this.url}/sandbox/plan`, { method: 'DELETE' });
  }

  isInMaintenance(isIt: boolean) {
    return this.post('maintenance', isIt ? ['app.maintenance_mode'] : []);
  }

  /** Every session of the customer is worth nothing any more. */
  logsOut({ email }: Pick<Account, 'email'>) {
    return this.post('revoke', { email });
  }

  private async post(control: string, body: object) {
    const answer = await fetch(`${this.url}/sandbox/${control}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`The exchange refused ${control}: ${await answer.text()}`);
    return answer.json();
  }
}
