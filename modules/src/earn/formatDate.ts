import dayjs from 'dayjs';
import { writeDate } from 'packages/utils/writeDate';

/** "5 Aug 2026 14:05"; some dates of the exchange carry no time of day. */
export function formatDate(date: string | undefined, hasHour = true): string {
  const day = dayjs(date ?? null);
  return day.isValid() ? writeDate(day, hasHour ? 'D MMM YYYY HH:mm' : 'D MMM YYYY') : '-';
}
