import dayjs from 'dayjs';
import { writeDate } from 'packages/utils/writeDate';

const HOUR = 3_600_000;

/** How old a token is: in hours for a day, and by its date. Undefined where the date can't be read. */
export function ageOf(created: string, now = Date.now()): { date: string; hours?: string } | undefined {
  const time = dayjs(created);
  if (!time.isValid()) return undefined;
  const hours = Math.floor((now - time.valueOf()) / HOUR);
  const date = writeDate(time, 'DD MMM YYYY HH:mm');
  if (hours > 24) return { date };
  return { date, hours: hours < 1 ? '< 1H' : `${hours} hours ago` };
}
