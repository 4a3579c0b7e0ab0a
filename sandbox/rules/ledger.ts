import { Refusal } from '../answers.ts';
import type { Clock } from './clock.ts';

/**
 * Where money of a customer lies: free, held for what they have ordered, on its way out of the exchange, or moved to another
 * product. Other products add wallets of their own.
 */
export type Wallet =
  'spot' | 'held' | 'leaving' | 'earn' | 'locked' | 'staking' | 'pro' | 'proHeld' | 'futures' | 'web3';

export type Movement = { account: string; wallet?: Wallet; currency: string; units: bigint };
type Entry = Required<Movement> & { time: number; reason: string; record: string };

/** Every movement of money. Balances are sums over these entries, at any time; nothing else remembers one. */
export class Ledger {
  private readonly clock: Clock;
  private readonly entries = new Map<string, Entry[]>();

  constructor(clock: Clock) {
    this.clock = clock;
  }

  /** All of it happens or, where money is missing, nothing. Only what a customer brings along may lie in the past. */
  post(reason: string, record: string, movements: Movement[], time = this.clock.now()): void {
    const entries = movements
      .filter(({ units }) => units !== 0n)
      .map((movement): Entry => ({ ...movement, wallet: movement.wallet ?? 'spot', time, reason, record }));
    for (const { account, wallet, currency } of entries) {
      const change = entries
        .filter((entry) => entry.account === account && entry.wallet === wallet && entry.currency === currency)
        .reduce((sum, { units }) => sum + units, 0n);
      // A loss on futures may be larger than what lies there: profits that aren't taken yet stand for it.
      if (wallet !== 'futures' && change < 0n && this.balance(account, currency, wallet) + change < 0n) {
        throw new Refusal(400, 'err_user_balance', { en: 'Your balance is too low.', id: 'Saldo kamu kurang.' });
      }
    }
    for (const entry of entries) {
      const own = this.entriesOf(entry.account);
      own.splice(own.findLastIndex((other) => other.time <= time) + 1, 0, entry);
      this.entries.set(entry.account, own);
    }
  }

  /** A customer's entries, oldest first. */
  entriesOf(account: string): Entry[] {
    return this.entries.get(account) ?? [];
  }

  balance(account: string, currency: string, wallet: Wallet = 'spot', time?: number): bigint {
    return this.balances(account, [wallet], time).get(currency) ?? 0n;
  }

  /** What a customer has of each currency, all wallets together unless some are named. */
  balances(account: string, wallets?: Wallet[], time = Number.POSITIVE_INFINITY): Map<string, bigint> {
    const sums = new Map<string, bigint>();
    for (const entry of this.entriesOf(account)) {
      if (entry.time > time) break;
      if (wallets && !wallets.includes(entry.wallet)) continue;
      sums.set(entry.currency, (sums.get(entry.currency) ?? 0n) + entry.units);
    }
    return sums;
  }
}
