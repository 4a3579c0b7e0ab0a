import dayjs from 'dayjs';
import type { TransactionRecord } from './types';

export type TransactionDay = { title: string; data: TransactionRecord[] };

/** Records under the days of the device's own calendar, in the order in which they come. */
export function byDay(records: TransactionRecord[]): TransactionDay[] {
  const days = new Map<string, TransactionRecord[]>();
  for (const record of records) {
    const title = dayjs(record.created_at).format('DD MMMM YYYY').toUpperCase();
    const day = days.get(title);
    if (day) day.push(record);
    else days.set(title, [record]);
  }
  return [...days].map(([title, data]) => ({ title, data }));
}
