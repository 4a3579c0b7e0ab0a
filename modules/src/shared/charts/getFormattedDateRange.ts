import { getFormattedDate } from 'packages/utils/getFormattedDate';

type DateRange = { startDate: Date; endDate: Date; isShowDate?: boolean; language?: 'en' | 'id' };

const join = (...parts: (string | number | false | undefined)[]) => parts.filter(Boolean).join(' ');

/** "28 Dec 2023 - 4 Jan 2024"; the year stands once where both are of the same, and one day stands alone. */
export function getFormattedDateRange({ startDate, endDate, isShowDate = true, language = 'id' }: DateRange): string {
  const start = getFormattedDate(startDate, language);
  const end = getFormattedDate(endDate, language);
  const isOneDay = startDate.toDateString() === endDate.toDateString();
  const from = join(isShowDate && start.date, start.month, (isOneDay || start.year !== end.year) && start.year);
  return isOneDay ? from : `${from} - ${join(isShowDate && end.date, end.month, end.year)}`;
}
