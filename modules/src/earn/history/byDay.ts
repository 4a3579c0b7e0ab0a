import dayjs from 'dayjs';
import type { EarnTransaction } from '../api';

export type Day = { title: string; data: EarnTransaction[] };

/** Movements under the day on which they happened where the customer is; a day that spans two pages stands once. */
export function byDay(transactions: EarnTransaction[]): Day[] {
  const days = new Map<string, Day>();
  for (const transaction of transactions) {
    const title = dayjs(transaction.date).format('DD MMMM YYYY');
    const day = days.get(title) ?? { title, data: [] };
    day.data.push(transaction);
    days.set(title, day);
  }
  return [...days.values()];
}
