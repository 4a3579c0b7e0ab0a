import dayjs, { type Dayjs } from 'dayjs';
import type { DCASchedule } from '../../records';

/** As the exchange takes the end of a plan: by the device's clock, with its offset. */
export const writeEndDate = (end: Dayjs): string => end.format().replace('+00:00', 'Z');

/** A plan can end today as long as the hour of its purchase is still to come. */
export const firstEndDay = (now: Dayjs, purchaseHour: number): Dayjs =>
  now.startOf('day').add(purchaseHour > now.hour() ? 0 : 1, 'day');

const HOUR_MS = 3_600_000;

/**
 * Moves the end of a plan onto a purchase, so that this one still runs: the chosen day at the purchase hour, or the day of
 * purchase in the chosen month. An end that has its purchase already keeps its text: read by another clock than it was
 * written by, it may stand on the next day or between two hours.
 */
export function endWithPurchase(endDate: string, { plan, hour, date }: DCASchedule): string {
  if (plan === 'hourly') return endDate;
  const end = dayjs(endDate);
  const isMonthly = plan === 'monthly';
  const purchase = (isMonthly ? end.date(date) : end).hour(hour).startOf('hour');
  const hasPurchase = (time: Dayjs) => {
    const wait = end.diff(time);
    return wait >= 0 && wait < (isMonthly ? 24 : 1) * HOUR_MS;
  };
  if (hasPurchase(purchase) || (isMonthly && hasPurchase(purchase.subtract(1, 'month')))) return endDate;
  return writeEndDate(isMonthly ? purchase.endOf('day') : purchase);
}
