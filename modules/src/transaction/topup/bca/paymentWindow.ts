import { customerKey, defaultKVStore } from 'packages/storage';
import type { BCACharge } from './queries';

const K_BCA_CHARGE_SEEN = customerKey('bca_charge_first_seen');
const QUARTER_HOUR_S = 900;

type Seen = BCACharge & { at: number };

/** The charge that this device has shown last, and when it did so first. */
export function lastCharge(): Seen | undefined {
  try {
    return JSON.parse(defaultKVStore.getString(K_BCA_CHARGE_SEEN) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

/** There is no deposit any more: the next one may be of the same amount, and has its own time. */
export const forgetWindow = () => defaultKVStore.delete(K_BCA_CHARGE_SEEN);

/**
 * The time in which a charge can be paid. The exchange tells how long it is, but not since when: it counts from the moment
 * when this device first saw the charge, also after the app has been closed.
 */
export function windowOf(charge: BCACharge, now = Date.now()) {
  const seen = lastCharge();
  const start = seen?.amount === charge.amount ? seen.at : now;
  if (start === now) defaultKVStore.set(K_BCA_CHARGE_SEEN, JSON.stringify({ ...charge, at: start } satisfies Seen));
  return { start, end: start + (charge.payment_interval_seconds || QUARTER_HOUR_S) * 1000 };
}
