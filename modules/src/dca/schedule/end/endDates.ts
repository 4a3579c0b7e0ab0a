import dayjs, { type Dayjs } from 'dayjs';
import type { DCASchedule } from '../../records';

/** As the exchange takes the end of a plan: by the device's clock, with its offset. */
export const writeEndDate = (end: Dayjs): string => end.format().replace('+00:00', 'Z');

/** A plan can end today as long as the hour of its purchase is still to come. */
export const firstEndDay = (now: Dayjs, purchaseHour: number): Dayjs =>
  now.startOf('day').add(purchaseHour > now.hour() ? 0 : 1, 'day');

/**
 * Moves the end of a plan onto a purchase, so that this one still runs: the chosen day at the purchase hour, or the day of
 * purchase in the chosen month. An end that lies there already keeps its text, wherever it was written: read anew in
 * another time zone it would wander.
 */
export function endWithPurchase(endDate: string, { plan, hour, date }: DCASchedule): string {
  const end = dayjs(endDate);
  switch (plan) {
    case 'hourly':
      return endDate;
    case 'monthly':
      return [end.date(), Number(endDate.slice(8, 10))].includes(date) ? endDate : writeEndDate(end.date(date));
    default: {
      const purchase = end.hour(hour).startOf('hour');
      return purchase.isSame(end) ? endDate : writeEndDate(purchase);
    }
  }
}
