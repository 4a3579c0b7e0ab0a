import { returningValue } from 'packages/auth';
import { defaultKVStore } from 'packages/storage';
import type { BCACharge } from './queries';

const seenCharge = returningValue(defaultKVStore, 'bca_charge_first_seen');
const QUARTER_HOUR_S = 900;

/** How far this device's clock runs ahead of the exchange's. */
let lead = 0;

/** `date` is the exchange's own, as its answers bring it. */
export function setExchangeTime(date: string | undefined): void {
  const time = Date.parse(date ?? '');
  if (!Number.isNaN(time)) lead = Date.now() - time;
}

/** By the clock that dates the deposits in the history: with this device's a paid one could lie in its past. */
export const exchangeNow = () => Date.now() - lead;

type Seen = BCACharge & { at: number };

/** The charge that this device has shown last, and when it did so first. */
export function lastCharge(): Seen | undefined {
  try {
    return JSON.parse(seenCharge.get() ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

/** There is no deposit any more: the next one may be of the same amount, and has its own time. */
export const forgetWindow = () => seenCharge.delete();

/**
 * The time in which a charge can be paid. The exchange tells how long it is, but not since when: it counts from the moment
 * when this device first saw the charge, also after the app has been closed.
 */
export function windowOf(charge: BCACharge, now = exchangeNow()) {
  const seen = lastCharge();
  const start = seen?.amount === charge.amount ? seen.at : now;
  if (start === now) seenCharge.set(JSON.stringify({ ...charge, at: start } satisfies Seen));
  return { start, end: start + (charge.payment_interval_seconds || QUARTER_HOUR_S) * 1000 };
}
