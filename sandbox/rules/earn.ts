/*
 * Keeps two kinds of savings, with the balances themselves in the ledger and only terms, hours and
 * locks here. Flexible deposits start a chain of hourly steps on the exchange's clock: each
 * measures the balance, notes the interest and plans the next, and twice a day the notes are
 * summed and paid. Locked deposits are previewed, then confirmed against that preview, and one
 * planned step at their due time pays them out and may lock them anew. Both ask the same terms,
 * which depend on the customer's staking level and on changes made to this exchange. Amounts are
 * whole smallest units throughout, and division comes last so that little is lost.
 */
import { Refusal } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toText, toUnits } from './amounts.ts';
import {
  type EarnChanges,
  type EarnProductType,
  type EarnTerms,
  earnProducts,
  earnTerms,
  stakingLevels,
} from './earnTerms.ts';
import type { Transaction } from './history.ts';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/** Interest of an hour is less than the smallest unit of a coin: it is gathered with so many decimals more. */
const FINE = 8;
/** At seven in the morning and in the evening, in Jakarta. */
const PAY_HOURS = [0, 12];

/**
 * What one hour brought. The field "fine" is in units with FINE more decimals, so 10 ** 8 of it
 * make one smallest unit.
 */
type Hour = { date: string; principal: bigint; yield_percentage: string; fine: bigint };
type Interest = { id: string; account: string; code: string; time: number; units: bigint; apy: string };
/**
 * What is locked again at the end: principal with interest, the principal alone, or nothing.
 */
export type RollOver = 'all' | 'principal' | 'none';
export type Position = {
  id: string;
  account: string;
  code: string;
  type: EarnProductType;
  period: number;
  /**
   * Fixed when the lock begins; later changes of the terms or of the customer's level don't touch
   * it.
   */
  percentage: string;
  units: bigint;
  start: number;
  due: number;
  rollOver: RollOver;
  /**
   * Positions that are over stay in the list, because new ids are made from its length.
   */
  isOver: boolean;
  /** The deposit and, later, what was paid out. */
  transactions: string[];
};

/**
 * Only makes the refusal; the caller has to throw it.
 */
const refuse = (en: string, id: string) => new Refusal(400, 'err_earn', { en, id });

/** Coins that bring interest: some can be taken out at any time, others stay for a fixed time. */
export class Earn {
  private readonly exchange: Exchange;
  /**
   * By account and coin, as "account code". An entry goes when its interest is paid.
   */
  private readonly gathered = new Map<string, Hour[]>();
  /** Whose coins bring interest each hour. */
  private readonly running = new Set<string>();
  readonly interests: Interest[] = [];
  readonly positions: Position[] = [];
  /**
   * Read anew at each look at the terms, so a change counts from the next hour or request on.
   */
  changes: EarnChanges = {};

  constructor(exchange: Exchange) {
    this.exchange = exchange;
  }

  /**
   * The level is the place of the last threshold that the staked DVQ reach, and -1 when they reach
   * none. Without an account it counts as nothing staked.
   */
  levelOf(account?: Account, time?: number): number {
    const units = account ? this.exchange.ledger.balance(account.id, 'DVQ', 'staking', time) : 0n;
    const staked = Number(toText(units, this.exchange.coin('DVQ').decimals));
    return stakingLevels.findLastIndex((least) => staked >= least);
  }

  termsOf(type: EarnProductType, code: string, account?: Account): EarnTerms | undefined {
    return earnTerms(type, this.levelOf(account), this.changes).find(({ asset_name }) => asset_name === code);
  }

  /**
   * The gate for deposits, withdrawals and new locks. Interest and renewals use termsOf() instead,
   * so they go on during maintenance.
   */
  private open(type: EarnProductType, code: string, account: Account): EarnTerms {
    const terms = this.termsOf(type, code, account);
    if (terms && !terms.is_maintenance) return terms;
    throw refuse(`${code} is closed in Earn right now.`, `${code} sedang ditutup di Earn.`);
  }

  /** Interest that isn't paid yet, hour by hour. */
  hoursOf = (account: string, code: string): Hour[] => this.gathered.get(`${account} ${code}`) ?? [];

  deposit(account: Account, code: string, amount: unknown): Transaction {
    this.open('earn', code, account);
    const units = this.read(code, amount);
    const transaction = this.exchange.history.add({
      account: account.id,
      type: 'earn_deposit',
      paid: { currency: code, units },
      received: { currency: code, units, wallet: 'earn' },
    });
    // One chain for each customer and coin is enough, since it reads the whole balance each hour.
    // A second one would count every hour twice.
    if (!this.running.has(`${account.id} ${code}`)) this.earnHourly(account, code);
    return transaction;
  }

  /**
   * The hourly chain needs no word of this: it sees the smaller balance at its next step and ends
   * by itself when nothing is left.
   */
  withdraw(account: Account, code: string, amount: unknown): Transaction {
    this.open('earn', code, account);
    const units = this.read(code, amount);
    return this.exchange.history.add({
      account: account.id,
      type: 'earn_withdraw',
      paid: { currency: code, units, wallet: 'earn' },
      received: { currency: code, units },
    });
  }

  private read(code: string, amount: unknown): bigint {
    const units = toUnits(amount, this.exchange.coin(code).decimals);
    if (units > 0n) return units;
    throw refuse('Type an amount above 0.', 'Isi jumlah lebih dari 0.');
  }

  private earnHourly(account: Account, code: string): void {
    const { clock, ledger } = this.exchange;
    // Strictly later than now: at 10:00 sharp it is 11:00.
    const next = (Math.floor(clock.now() / HOUR) + 1) * HOUR;
    const key = `${account.id} ${code}`;
    this.running.add(key);
    // The balance at the full hour counts for the whole hour, so coins put in at 10:59 earn as
    // much as those put in at 10:01. While this runs the clock shows its moment, so the next step
    // lands one hour on, and moving the clock by three hours runs three steps in turn.
    clock.at(next, () => {
      const principal = ledger.balance(account.id, code, 'earn');
      const hours = [...(this.gathered.get(key) ?? []), this.hour(account, code, principal)];
      this.gathered.set(key, hours);
      // The hour just noted has to be in the list by now, as it belongs to this payment.
      if (PAY_HOURS.includes(new Date(next).getUTCHours())) this.payInterest(account, code, hours);
      if (principal > 0n) this.earnHourly(account, code);
      else this.running.delete(key);
    });
  }

  private hour(account: Account, code: string, principal: bigint): Hour {
    const terms = this.termsOf('earn', code, account)!;
    const { decimals } = this.exchange.coin(code);
    const limit = toUnits(terms.max_allowed_balance, decimals);
    // Only the part over the limit gets the lower or other rate: with a limit of 100, a principal
    // of 150 has 50 above it.
    const above = principal > limit ? principal - limit : 0n;
    const isEnough = principal >= toUnits(terms.min_acquiring_balance, decimals);
    const rate = (percentage: string | number) => toUnits(percentage, 4);
    // Below the minimum nothing is earned, but the hour is still noted. 1000 USDT at 5.5 % are 10
    // ** 9 units times 55000; divided by the hours of a year this gives about 6278.5 units an
    // hour, whose fraction the extra decimals keep.
    const yearly = isEnough
      ? (principal - above) * rate(terms.percentage) + above * rate(terms.percentage_above_limit)
      : 0n;
    // Rates are in per cent, with four decimals.
    const fine = (yearly * 10n ** BigInt(FINE)) / (100n * 10_000n * 365n * 24n);
    return { date: this.exchange.clock.text(), principal, yield_percentage: terms.percentage, fine };
  }

  private payInterest(account: Account, code: string, hours: Hour[]): void {
    // Cleared before the sum is looked at, so these hours can't be paid twice, and a remainder
    // below one unit isn't carried over.
    this.gathered.delete(`${account.id} ${code}`);
    // Sums first and rounds down once: twelve hours of 0.6 units pay 7, where rounding each hour
    // would pay none.
    const units = hours.reduce((sum, { fine }) => sum + fine, 0n) / 10n ** BigInt(FINE);
    if (units === 0n) return;
    const { history, ledger } = this.exchange;
    const id = crypto.randomUUID();
    // One moment for the ledger and the list of interest, so that the two can be matched.
    const time = history.moment();
    ledger.post('earn_interest', id, [{ account: account.id, wallet: 'earn', currency: code, units }], time);
    this.interests.push({ id, account: account.id, code, time, units, apy: hours.at(-1)!.yield_percentage });
  }

  /** When the interest of now will be paid. */
  nextPayment(): number {
    // Starts at the next full hour, so at a payment's own moment it names the one after it.
    let time = (Math.floor(this.exchange.clock.now() / HOUR) + 1) * HOUR;
    while (!PAY_HOURS.includes(new Date(time).getUTCHours())) time += HOUR;
    return time;
  }

  /**
   * Without those that are over, as their coins have left the lock.
   */
  lockedOf = (account: string, code: string): Position[] =>
    this.positions.filter((position) => position.account === account && position.code === code && !position.isOver);

  lockedIn = (account: string, code: string, type: EarnProductType): bigint =>
    this.lockedOf(account, code)
      .filter((position) => position.type === type)
      .reduce((sum, { units }) => sum + units, 0n);

  /** What a deposit would bring; `terms_id` has to come back with it. */
  preview(account: Account, code: string, amount: unknown, days: unknown) {
    // The number of days may be anything a request holds; open() goes on only if the product made
    // of it has terms.
    const type = `locked_earn_${days}` as EarnProductType;
    const terms = this.open(type, code, account);
    const units = this.read(code, amount);
    const { decimals } = this.exchange.coin(code);
    // A maximum of 0 means that there is none.
    const most = toUnits(terms.max_allowed_balance, decimals);
    const period = Number(days);
    if (units < toUnits(terms.min_acquiring_balance, decimals)) {
      throw refuse('That is less than can be locked.', 'Jumlahnya kurang dari minimum.');
    }
    // Counts what is already locked in this product: with a limit of 100 and 70 locked, 30 more
    // fit.
    if (most > 0n && this.lockedIn(account.id, code, type) + units > most) {
      throw refuse('That is more than you can lock.', 'Jumlahnya melebihi limit kamu.');
    }
    const start = this.exchange.clock.now();
    return {
      asset_amount: toText(units, decimals),
      period,
      start_date_at: new Date(start).toISOString(),
      due_date_at: new Date(start + period * DAY).toISOString(),
      is_show_hour: true,
      percentage: terms.percentage,
      expected_interest: toText(interestOf(units, terms.percentage, period), decimals),
      rollover_options_types: ['all', 'principal', 'none'],
      terms_id: `${type} ${code} ${terms.percentage}`,
    };
  }

  /**
   * Makes the preview again, so its checks also hold at this moment. The customer's terms_id
   * contains the percentage, so a rate that changed in between no longer matches and is refused.
   */
  lock(account: Account, code: string, asked: Record<string, unknown>): Position {
    const now = this.preview(account, code, asked.asset_amount, asked.period);
    const isOld = this.exchange.clock.now() - Date.parse(String(asked.start_date_at)) > HOUR;
    if (asked.terms_id !== now.terms_id || isOld) {
      throw refuse('The terms have changed. Look at them again.', 'Ketentuannya sudah berubah. Cek lagi, ya.');
    }
    const units = toUnits(now.asset_amount, this.exchange.coin(code).decimals);
    return this.hold(
      account,
      code,
      `locked_earn_${now.period}` as EarnProductType,
      units,
      asked.rollover_options as RollOver,
    );
  }

  /**
   * Used for new locks and for renewals. It checks no limits: lock() and end() do that first.
   */
  private hold(account: Account, code: string, type: EarnProductType, units: bigint, rollOver: RollOver): Position {
    const { clock, history } = this.exchange;
    const period = earnProducts[type].period!;
    const id = `LE-${String(this.positions.length + 1).padStart(6, '0')}`;
    // Recorded first, because the lock starts at the time of this transaction and lists its id.
    const { id: transaction, time: start } = history.add({
      account: account.id,
      type: 'locked_earn_deposit',
      paid: { currency: code, units },
      received: { currency: code, units, wallet: 'locked' },
      more: { reference_tx_id: id },
    });
    // Looked up here, so a renewal gets the rate of its own first day and not the old one.
    const { percentage } = this.termsOf(type, code, account)!;
    const due = start + period * DAY;
    const fields = { id, account: account.id, code, type, period, percentage, units, start, due, rollOver };
    const position: Position = { ...fields, isOver: false, transactions: [transaction] };
    this.positions.push(position);
    clock.at(due, () => this.end(account, position));
    return position;
  }

  /** What the end of a lock brings besides its principal. */
  interestOf = ({ units, percentage, period }: Position): bigint => interestOf(units, percentage, period);

  /** Whether principal and interest together have no room in the product when they are locked anew. */
  isTooLargeToGrow(account: Account, position: Position): boolean {
    // A product that has no terms any more counts as one without a maximum.
    const most = toUnits(
      this.termsOf(position.type, position.code, account)?.max_allowed_balance ?? '0',
      this.exchange.coin(position.code).decimals,
    );
    // This includes the position itself while it isn't over, so only the interest comes on top.
    // With a limit of 100, all of it locked, an interest of 1 is too much.
    const locked = this.lockedIn(account.id, position.code, position.type);
    return position.rollOver === 'all' && most > 0n && locked + this.interestOf(position) > most;
  }

  private end(account: Account, position: Position): void {
    const { code, type, units, rollOver, transactions } = position;
    // Has to be asked before the position is marked as over, or its principal would be missing
    // from the sum. When there is no room, the principal alone is locked again and the interest
    // stays paid out.
    const grows = rollOver === 'all' && !this.isTooLargeToGrow(account, position);
    const interest = this.interestOf(position);
    position.isOver = true;
    // Its "type" is that of the transaction and hides the product's only in here; the renewal
    // below still means the product.
    const pay = (type: string, movement: Pick<Transaction, 'paid' | 'received'>) =>
      transactions.push(
        this.exchange.history.add({ account: account.id, type, more: { reference_tx_id: position.id }, ...movement })
          .id,
      );
    if (interest > 0n) pay('locked_earn_interest', { received: { currency: code, units: interest } });
    pay('locked_earn_disburse', {
      paid: { currency: code, units, wallet: 'locked' },
      received: { currency: code, units },
    });
    // Comes after both payments, because the new lock takes its coins from where they were just
    // paid.
    if (rollOver !== 'none') this.hold(account, code, type, grows ? units + interest : units, rollOver);
  }
}

/**
 * Simple interest for whole days, rounded down to a unit: 1000 USDT at 5 % for 30 days bring
 * 4109589 units, or 4.109589 USDT. The method of the same name hands its position on to this.
 */
const interestOf = (units: bigint, percentage: string, period: number): bigint =>
  (units * toUnits(percentage, 4) * BigInt(period)) / (100n * 10_000n * 365n);
