import i18n from 'packages/i18n';
import { getFormattedDate } from 'packages/utils/getFormattedDate';

/** "5 Aug 2026 14:05": when a point of a chart was. */
export function formatMoment(time: number): string {
  const { date, month, year, time: clock } = getFormattedDate(new Date(time), i18n.language);
  return `${date} ${month} ${year} ${clock}`;
}
