import dayjs, { type ConfigType } from 'dayjs';
import i18n from 'packages/i18n';
import { getMonthName } from './dates';

/** A moment by the device's clock, with its month in the customer's language: `writeDate(date, 'D MMM YYYY, HH:mm')`. */
export function writeDate(date: ConfigType, pattern: string): string {
  const day = dayjs(date);
  const month = (isLong: boolean) => `[${getMonthName(day.month(), i18n.language, isLong)}]`;
  return day.format(pattern.replace(/MMMM?/, (name) => month(name === 'MMMM')));
}
