import type { Exchange } from '../exchange.ts';
import { toText } from './amounts.ts';
import type { Wallet } from './ledger.ts';

/**
 * What some wallets of a customer were worth in rupiah in a span of time, oldest first: of all currencies, or of one. It
 * starts on the customer's first day there, and is empty for who never had anything.
 */
export function valuesOf(
  { clock, ledger, market, worth }: Exchange,
  account: string,
  wallets: Wallet[],
  [span, step]: readonly [number, number],
  only?: string,
): [time: number, value: string][] {
  const isMeant = (currency: string) => !only || currency === only;
  const first = ledger.entriesOf(account).find((entry) => isMeant(entry.currency) && wallets.includes(entry.wallet));
  if (!first) return [];
  const now = clock.now();
  const times = [Math.max(first.time, now - span)];
  for (let time = Math.ceil((times[0]! + 1) / step) * step; time < now; time += step) times.push(time);
  return times.map((time) => {
    const values = [...ledger.balances(account, wallets, time)]
      .filter(([code]) => isMeant(code))
      .map(([code, units]) => worth(code, units, market.price(code, time)));
    return [
      time,
      toText(
        values.reduce((sum, value) => sum + value, 0n),
        2,
      ),
    ];
  });
}
