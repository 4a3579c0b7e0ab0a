import { customerKey, defaultKVStore } from 'packages/storage';
import type { BCACharge } from './queries';

const K_BCA_CHARGE_SEEN = customerKey('bca_charge_first_seen');
const QUARTER_HOUR_S = 900;

type Seen = { amount: number; at: number };

function read(): Seen | undefined {
  try {
    return JSON.parse(defaultKVStore.getString(K_BCA_CHARGE_SEEN) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

/** There is no deposit any more: the next one may be of the same amount, and has its own time. */
export const forgetWindow = () => defaultKVStore.delete(K_BCA_CHARGE_SEEN);

/**
 * When the time to pay is over. The exchange tells how long that time is, but not since when: it counts from the moment
 * when this device first saw the charge, also after the app has been closed.
 */
export function endOfWindow({ amount, payment_interval_seconds }: BCACharge, now = Date.now()): number {
  const seen = read();
  const at = seen?.amount === amount ? seen.at : now;
  if (at === now) defaultKVStore.set(K_BCA_CHARGE_SEEN, JSON.stringify({ amount, at } satisfies Seen));
  return at + (payment_interval_seconds || QUARTER_HOUR_S) * 1000;
}
