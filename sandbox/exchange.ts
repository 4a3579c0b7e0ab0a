import { randomBytes } from 'node:crypto';
import { Refusal } from './answers.ts';
import { type Bilingual, standardWidgets } from './content/standardWidgets.ts';
import type { ProAddress } from './pro/addressBook.ts';
import type { Contact } from './retail/contacts.ts';
import type { Payout } from './retail/payouts.ts';
import { toText, toUnits, worthOf } from './rules/amounts.ts';
import { Campaigns } from './rules/campaigns.ts';
import { Clock } from './rules/clock.ts';
import { type Coin, createCoins } from './rules/coins.ts';
import { Deposits } from './rules/deposits.ts';
import { Earn } from './rules/earn.ts';
import { Futures } from './rules/futures/futures.ts';
import { History } from './rules/history.ts';
import { Ledger } from './rules/ledger.ts';
import { Market } from './rules/market.ts';
import { ProMarkets } from './rules/proMarkets.ts';
import { RecurringBuys } from './rules/recurringBuys.ts';
import { Sends } from './rules/sends.ts';
import { SpotTrading } from './rules/spotTrading.ts';
import { Staking } from './rules/staking.ts';
import type { TransferState } from './rules/transfers.ts';
import { Vouchers } from './rules/vouchers.ts';
import { Web3 } from './rules/web3/web3.ts';
import { Streams } from './streams.ts';

/** Who can be chosen where the app asks for a Google account. */
export const googleAccounts = ['sari@mail.example', 'family@mail.example'];

/** Everything the exchange remembers. A new exchange is born with each server, so that tests never share one. */
export class Exchange {
  /** Everything takes the time from here. */
  clock = new Clock();
  coins: Coin[];
  /** Every price comes from here. */
  market = new Market(this.clock, (code) => this.coin(code));
  /** Every balance is read from here, and what customers did with their money from its history. */
  ledger = new Ledger(this.clock);
  history = new History(this.clock, this.ledger);
  deposits = new Deposits(this);
  sends = new Sends(this);
  earn = new Earn(this);
  recurringBuys = new RecurringBuys(this);
  staking = new Staking(this);
  vouchers = new Vouchers(this);
  web3 = new Web3(this);
  proMarkets = new ProMarkets(this);
  futures = new Futures(this);
  spotTrading = new SpotTrading(this);
  streams = new Streams();
  /** What was signed once, and can't be sent again. */
  usedRequests = new Set<string>();
  campaigns: Campaigns;
  accounts = new Map<string, Account>();
  sessions = new Map<string, Session>();
  codes: Code[] = [];
  outbox: Message[] = [];
  tickets: Ticket[] = [];
  /** What the app has put into customers' Google Drives. */
  googleFiles: { id: string; owner: string; name: string; text: string }[] = [];
  /** What customers said of the app, and the tokens that they asked for. */
  ratings: Record<string, unknown>[] = [];
  tokenRequests: { email: string; token_name: string }[] = [];
  log: LoggedRequest[] = [];
  plans: Plan[] = [];
  /** Keys of what is in maintenance, such as "app.maintenance_mode". */
  maintenance: string[] = ['app.web3_wallet.token.103'];
  /** What experiments have decided, by their names. */
  experiments: Record<string, string | { value: string; payload: object }> = {
    'user-mfa-v3-42-0': 'on',
    'web3wallet-feature': 'on',
    'web3-market-screener-feature': 'on',
    'web3-swap-feature': 'on',
    'web3-solana-enabled': 'on',
    'in-app-browser-feature': 'on',
    'web3-solana-swap-enabled': 'on',
    'web3-token-detail-overview-enabled': 'on',
    'web3-force-backup': {
      value: 'on',
      payload: {
        W3WHomeScreen: { isBlocking: false },
        W3WReceiveScreen: { isBlocking: true },
        W3WSwapScreen: { isBlocking: true },
      },
    },
  };
  /** Settings of the content service's widgets by the widget's name; texts in both languages. */
  widgets: Record<string, Record<string, string | Bilingual> | undefined> = { ...standardWidgets(this.clock.now()) };
  /** What the Pro exchange offers right now. */
  proStatus: Record<string, unknown> & { tokens: object } = { status: 'LIVE', features: {}, tokens: {}, networks: {} };
  /** What doesn't move freely between customers' own wallets, by currency. */
  transferStates: Record<string, TransferState | undefined> = {};
  /** How far the public clock runs ahead of this machine's, which stands for a device that runs late. */
  clockAheadMinutes = 0;
  /** What is switched otherwise than usual, by token: `{ "BTC": { "isTradingEnabled": false } }`. */
  tokenSettings: Record<string, Record<string, unknown> | undefined> = {};
  switches = {
    /** How often the app is to ask for prices and balances. */
    refreshSeconds: 5,
    /** New trades stay in process for an hour. */
    areTradesSlow: false,
    /** Cuts the line by which documents follow the market, and lets nobody open it again. */
    areDocumentsLost: false,
    /** How often books and trades of Pro tell what is new. */
    bookMs: 250,
    /** How many trades strangers make on a market of Pro within a second, at most. */
    mostTrades: 3,
    /** Pairs whose books stand still on the stream, such as "BTC-IDR". */
    heldBooks: [] as string[],
    /** How many articles have been published since somebody began to read. */
    freshArticles: 0,
    /** What the next photos of identity cards say; null for a photo on which nothing can be read. */
    cardText: undefined as Record<string, string> | null | undefined,
    /** On how many of the next photos of a face nobody can tell whether it lives. */
    facesToFail: 0,
    /** A minute after they were sent, papers and faces are found to be in order; otherwise they wait for a decision. */
    areIdentitiesApproved: true,
    /** Nothing goes between wallets and dapps. */
    isRelayStopped: false,
    /** Nobody tells how a chain calls a transaction, however long it is through. */
    areHashesHeld: false,
    /** What the store says to those who ask for a newer version of the app. */
    hasNewVersion: false,
  };
  /** Makes log-ins by PIN ask for a fresh address for push messages. */
  hasStalePushTokens = false;

  constructor({ coins = 40 } = {}) {
    this.coins = createCoins(coins, this.clock.now());
    this.campaigns = new Campaigns(this);
  }

  coin(code: unknown): Coin {
    const coin = this.coins.find((known) => known.code === String(code).toUpperCase());
    if (coin) return coin;
    throw new Refusal(404, 'err_unknown_currency', {
      en: "We don't have this coin.",
      id: 'Koin ini tidak ada di Dovra.',
    });
  }

  isUpcoming = ({ listedAt, isGone = false }: Coin) => isGone || Date.parse(listedAt) > this.clock.now();

  /** What an amount is worth, in hundredths of a rupiah. */
  worth = (code: string, units: bigint, price = this.market.price(code)): bigint =>
    worthOf(units, this.coin(code).decimals, price);

  addAccount({ balances, ...fields }: AccountFields): Account {
    const account: Account = {
      id: `user-${this.accounts.size + 1}`,
      email_verified: false,
      phone_number: '',
      preference_language: 'id',
      username: { username: `@dovra${1000 + this.accounts.size}`, version: 1 },
      referrer: null,
      authenticator: { enabled: false, key: null, pendingKey: null },
      mfa: false,
      channel: 'sms',
      kyc: { status: null, reason: '', data: null },
      created_at: this.clock.text(),
      lists: {
        wallets: ['IDR'],
        watched: ['BTC', 'ETH', 'USDT', 'DVQ'],
        pro: ['BTC-IDR', 'ETH-IDR', 'SOL-IDR', 'DVQ-IDR'],
        futures: ['BTCUSDT-PERP', 'ETHUSDT-PERP', 'SOLUSDT-PERP'],
      },
      devices: [],
      contacts: [],
      payouts: [],
      ...fields,
    };
    this.accounts.set(account.email.toLowerCase(), account);
    if (balances) this.setBalances(account, balances, fields.created_at ? Date.parse(fields.created_at) : undefined);
    return account;
  }

  /** From now on a customer can spend exactly this much, and nothing of any other currency. */
  setBalances({ id: account }: Account, balances: Balances, time?: number): void {
    const more = { correspondent_address: { adjustment_message: { en: 'Correction', id: 'Koreksi' } } };
    for (const [place, { code: currency, decimals }] of this.coins.entries()) {
      // No two transactions share a moment.
      const moment = time && time + place;
      const change = toUnits(balances[currency] ?? '0', decimals) - this.ledger.balance(account, currency);
      if (change > 0n) {
        this.history.add({
          account,
          type: 'receive_adjustment',
          time: moment,
          more,
          received: { currency, units: change },
        });
      } else if (change < 0n) {
        this.history.add({ account, type: 'send_adjustment', time: moment, more, paid: { currency, units: -change } });
      }
    }
  }

  /** The same in the professional area, where customers also keep other currencies. */
  setProBalances(customer: Account, balances: Balances, wallet: 'pro' | 'futures' = 'pro'): void {
    const account = customer.id;
    const movements = Object.entries(balances).map(([code, amount]) => {
      const { code: currency, decimals } = this.coin(code);
      const units = toUnits(amount, decimals) - this.ledger.balance(account, currency, wallet);
      return { account, wallet, currency, units };
    });
    this.ledger.post('adjustment', '', movements);
    this.futures.hasChanged(customer);
  }

  /** What a customer can spend, as decimal text. */
  balancesOf({ id }: Account): Balances {
    const balances = [...this.ledger.balances(id, ['spot'])].filter(([, units]) => units > 0n);
    return Object.fromEntries(balances.map(([code, units]) => [code, toText(units, this.coin(code).decimals)]));
  }

  account(email: unknown): Account | undefined {
    return typeof email === 'string' ? this.accounts.get(email.trim().toLowerCase()) : undefined;
  }

  /** A provisional session may ask for codes and send them, and nothing else. */
  openSession(account: Account, deviceId: string, provisional = false): string {
    const token = randomBytes(24).toString('base64url');
    this.sessions.set(token, { account, deviceId, provisional });
    return token;
  }

  /** The same sign-in under a new token. */
  renewSession(token: string): string {
    const { account, deviceId, provisional } = this.sessions.get(token)!;
    this.sessions.delete(token);
    return this.openSession(account, deviceId, provisional);
  }

  revoke(email?: string): void {
    for (const [token, session] of this.sessions) {
      if (!email || session.account.email === email) this.sessions.delete(token);
    }
  }

  send(message: Omit<Message, 'time'>): void {
    this.outbox.push({ ...message, time: this.clock.text() });
  }
}

export type Account = {
  id: string;
  email: string;
  password: string;
  email_verified: boolean;
  phone_number: string;
  preference_language: string;
  username: { username: string; version: number };
  /** The username of whoever invited this customer, and when that was said. */
  referrer: string | null;
  referred_at?: string;
  authenticator: { enabled: boolean; key: string | null; pendingKey: string | null };
  /** Both codes on every sensitive request. */
  mfa: boolean;
  channel: 'sms' | 'whatsapp' | 'email';
  kyc: { status: 'approved' | 'pending' | 'rejected' | null; reason: string; data: Record<string, unknown> | null };
  /** Whether a verified customer has to verify once more. */
  reverification?: {
    status: 'up_to_date' | 'need_update' | 'waiting_approval' | 'rejected';
    rejectReason?: string;
    /** What waits for a reviewer. */
    data?: Record<string, unknown>;
  };
  /** Where the customer's photos are, by kind. */
  identityPhotos?: Record<string, string>;
  /** The second verification, which futures need; absent until the customer has begun it. */
  futuresKyc?: {
    status: 'approved' | 'drafted' | 'pending' | 'rejected';
    /** Why it was rejected. */
    verification_notes?: string;
    [field: string]: unknown;
  };
  created_at: string;
  /** What the customer keeps at hand: favourite wallets, and the markets watched in each area. */
  lists: Record<'wallets' | 'watched' | 'pro' | 'futures', string[]>;
  devices: Device[];
  contacts: Contact[];
  /** Where the customer's rupiah can go. */
  payouts: Payout[];
  /** How many sends and withdrawals a day cost this customer no fee. */
  freeSends?: number;
  freeWithdrawals?: number;
  /** How many assets all recurring buys of this customer may hold together. */
  recurringBuyQuota?: number;
  /** Whether incoming money goes to the Pro wallet. */
  receivesInPro?: boolean;
  /** The wallet whose keys only the customer holds; absent for who has none. */
  web3Wallet?: { hasBackup: boolean; addresses?: { evm: string; solana: string } };
  /** What the customer keeps in the address book of Pro. */
  proAddresses?: ProAddress[];
  /** The devices on which the customer is logged in to Pro. */
  pro?: ProKeys[];
};

/** What a device signs with in Pro and in futures. */
export type ProKeys = { deviceId: string; apiKey: string; secret: string; futuresId: string; futuresKey: string };

export type Balances = Record<string, string>;
/** An account as tests open and read it. */
export type AccountFields = Partial<Account> & Pick<Account, 'email' | 'password'> & { balances?: Balances };

export type Device = {
  device_id: string;
  device_name: string;
  device_os: string;
  device_type: string;
  device_model: string;
  pin_public_key: string;
  fcm_token: string;
  last_login: string;
};

export type Session = { account: Account; deviceId: string; provisional: boolean };
type Code = { email: string; purpose: string; channel: string; value: string; time: number; count: number };
export type Message = { to: string; channel: string; text: string; code?: string; link?: string; time: string };
export type Ticket = { subject: string; fields: Record<string, unknown>; attachments: string[] };
export type LoggedRequest = { time: string; method: string; url: string; email?: string; status: number; ms: number };

/** What the next matching request meets in place of its usual answer. */
export type Plan = {
  url: string;
  /** Addresses that only begin like this one are left alone. */
  isWhole?: boolean;
  method?: string;
  /** Only requests of this signed-in customer. */
  email?: string;
  times: number;
  /**
   * Refuses with this code until the request carries the code that is wanted; then it is served. "codes" asks in an
   * answer of version 3 for whatever protects this customer's account.
   */
  challenge?: 'err_need_otp' | 'err_request_need_otp' | 'err_need_gauth_otp' | 'codes';
  /** The answer brings a new token, and the old one is worth nothing any more. */
  renewToken?: boolean;
  delay?: number;
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  /** The line is cut before anything is done. */
  drop?: boolean;
  /** All is done as asked, and then the line is cut. */
  loseAnswer?: boolean;
};
