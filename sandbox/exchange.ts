import { randomBytes } from 'node:crypto';
import { toText, toUnits, worthOf } from './amounts.ts';
import { Refusal } from './answers.ts';
import type { Campaigns } from './campaigns.ts';
import { Clock } from './clock.ts';
import { type Coin, createCoins } from './coins.ts';
import { Deposits } from './deposits.ts';
import { Earn } from './earn.ts';
import { Futures } from './futures/futures.ts';
import { History } from './history.ts';
import { Ledger } from './ledger.ts';
import { Market } from './market.ts';
import type { ProAddress } from './pro/addressBook.ts';
import { ProMarkets } from './proMarkets.ts';
import { RecurringBuys } from './recurringBuys.ts';
import type { Contact } from './retail/contacts.ts';
import type { Payout } from './retail/payouts.ts';
import { Sends } from './sends.ts';
import { SpotTrading } from './spotTrading.ts';
import { Staking } from './staking.ts';
import { type Bilingual, standardWidgets } from './standardWidgets.ts';
import { Streams } from './streams.ts';
import type { TransferState } from './transfers.ts';
import { Vouchers } from './vouchers.ts';
import { Web3 } from './web3/web3.ts';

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
