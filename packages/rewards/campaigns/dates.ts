import type { Language } from 'packages/i18n';
import { getFormattedDate } from 'packages/utils/getFormattedDate';

/** "5 Aug 2026" */
export function formatDay(date: string, language: Language): string {
  const { date: day, month, year } = getFormattedDate(new Date(date), language);
  return `${day} ${month} ${year}`;
}

/** "5 Aug 2026, 14:05" */
export const formatMoment = (date: string, language: Language): string =>
  `${formatDay(date, language)}, ${getFormattedDate(new Date(date)).time}`;

/** What the exchange left out or wrote in no form that anybody knows stands nowhere. */
export const isDate = (date: string | undefined): date is string => !Number.isNaN(Date.parse(date ?? ''));
