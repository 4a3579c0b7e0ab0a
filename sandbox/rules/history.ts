import { randomUUID } from 'node:crypto';
import type { Clock } from './clock.ts';
import type { Ledger, Movement, Wallet } from './ledger.ts';

export type Amount = {
  currency: string;
  units: bigint;
  /** The part of it that pays a fee. */
  fee?: bigint;
  /** Where it lies, or goes to. */
  wallet?: Wallet;
  /** What the app reads of this amount besides. */
  more?: Record<string, unknown>;
};

export type Transaction = {
  id: string;
  account: string;
  /** As the app knows it, such as "deposit" or "trading". */
  type: string;
  status: string;
  time: number;
  paid?: Amount;
  received?: Amount;
  /** What the app reads of this transaction besides. */
  more?: Record<string, unknown>;
};

type Fields = Omit<Transaction, 'id' | 'time' | 'status'> & Partial<Pick<Transaction, 'id' | 'time' | 'status'>>;

/** What an order waits with is still the customer's; what is sent or withdrawn comes back only when that fails. */
const heldIn = ({ type }: Transaction): Wallet => (type === 'send' || type === 'withdraw' ? 'leaving' : 'held');

/**
 * What customers did with their money. Each transaction moves what it tells of, so that balances and histories can't differ.
 */
export class History {
  private readonly clock: Clock;
  private readonly ledger: Ledger;
  private readonly transactions = new Map<string, Transaction>();
  private readonly moments = new Set<number>();

  constructor(clock: Clock, ledger: Ledger) {
    this.clock = clock;
    this.ledger = ledger;
  }

  /** No two share a moment: lists are read on from the moment of their last entry. */
  moment(): number {
    let time = this.clock.now();
    while (this.moments.has(time)) time += 1;
    this.moments.add(time);
    return time;
  }

  /** What is paid is held until the transaction ends, and refused if it isn't there. */
  begin(fields: Fields): Transaction {
    const transaction = { id: randomUUID(), status: 'inprocess', ...fields, time: fields.time ?? this.moment() };
    this.hold(transaction, transaction.paid?.units ?? 0n, fields.time);
    this.transactions.set(transaction.id, transaction);
    return transaction;
  }

  complete(transaction: Transaction, time?: number): Transaction {
    const { paid, received } = transaction;
    const movements = [
      ...(paid ? [{ ...paid, wallet: heldIn(transaction), units: -paid.units }] : []),
      ...(received ? [received] : []),
    ];
    this.post(transaction, movements, time);
    return Object.assign(transaction, { status: 'success' });
  }

  /** What was held is free again. A reason for the customer stands there in both languages. */
  cancel(transaction: Transaction, status = 'canceled', status_info: string | Record<'en' | 'id', string> = ''): void {
    this.hold(transaction, -(transaction.paid?.units ?? 0n));
    Object.assign(transaction, { status, more: { ...transaction.more, status_info } });
  }

  /** Begins and ends at once. Only what a customer brings along lies in the past. */
  add(fields: Fields): Transaction {
    return this.complete(this.begin(fields), fields.time);
  }

  /** Other amounts for a transaction that hasn't ended. */
  revise(transaction: Transaction, changes: Partial<Pick<Transaction, 'paid' | 'received' | 'more'>>): void {
    this.hold(transaction, (changes.paid?.units ?? 0n) - (transaction.paid?.units ?? 0n));
    Object.assign(transaction, changes);
  }

  /** A customer's transactions, newest first. */
  of(account: string): Transaction[] {
    return [...this.transactions.values()]
      .filter((transaction) => transaction.account === account)
      .sort((one, other) => other.time - one.time);
  }

  private hold(transaction: Transaction, units: bigint, time?: number): void {
    const { paid } = transaction;
    if (!paid) return;
    const movements = [
      { ...paid, units: -units },
      { ...paid, wallet: heldIn(transaction), units },
    ];
    this.post(transaction, movements, time);
  }

  private post({ id, account, type }: Transaction, movements: Omit<Movement, 'account'>[], time?: number): void {
    const own = movements.map(({ currency, units, wallet }) => ({ account, currency, units, wallet }));
    this.ledger.post(type, id, own, time);
  }
}
