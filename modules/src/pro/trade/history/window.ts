import dayjs from 'dayjs';
import i18n from 'packages/i18n';
import { writeDate } from 'packages/utils/writeDate';

export const K_HISTORY_FILTER_TIME_RANGE_1W = '1W';
export const K_HISTORY_FILTER_TIME_RANGE_1M = '1M';
export const K_HISTORY_FILTER_TIME_RANGE_3M = '3M';
/** Days that the customer has chosen. */
export const K_HISTORY_FILTER_TIME_RANGE_CUSTOM = 'CUSTOM';

/** Which days a history shows. */
export type HistoryWindow = { timeRange: string; startDate: Date; endDate: Date };

/** No history of spot trading or of transfers reaches back further. */
export const MAXIMUM_HISTORY_FILTER_MONTH = 3;
export const getHistoryFilterMinimumDate = (): Date => dayjs().subtract(MAXIMUM_HISTORY_FILTER_MONTH, 'month').toDate();

/** Worked out at each call: a filter that was made yesterday would end yesterday. */
export const lastWeek = (): HistoryWindow => ({
  timeRange: K_HISTORY_FILTER_TIME_RANGE_1W,
  startDate: dayjs().subtract(7, 'day').startOf('day').toDate(),
  endDate: dayjs().endOf('day').toDate(),
});

const names: Record<string, string | undefined> = {
  [K_HISTORY_FILTER_TIME_RANGE_1W]: 'pro.history.results_week.label',
  [K_HISTORY_FILTER_TIME_RANGE_1M]: 'pro.history.results_month.label',
  [K_HISTORY_FILTER_TIME_RANGE_3M]: 'pro.history.results_3month.label',
};

/** Says under a history which days it shows. */
export function getFooterWording(start: Date | number, end: Date | number, timeRange: string): string {
  const name = names[timeRange];
  if (name) return i18n.t(name);
  const [fromDate, toDate] = [start, end].map((day) => writeDate(day, 'D MMM YYYY'));
  return fromDate === toDate
    ? i18n.t('pro.history.results_single_date.label', { fromDate })
    : i18n.t('pro.history.results_range.label', { fromDate, toDate });
}

/** Days count from their first moment to their last: "3 March to 3 March" is one day, not nothing. */
export const wholeDays = ({ startDate, endDate }: Pick<HistoryWindow, 'startDate' | 'endDate'>) => ({
  startDate: dayjs(startDate).startOf('day').toDate(),
  endDate: dayjs(endDate).endOf('day').toDate(),
});

type Spans = Record<string, [number, 'day' | 'month'] | undefined>;

const spans: Spans = {
  [K_HISTORY_FILTER_TIME_RANGE_1W]: [7, 'day'],
  [K_HISTORY_FILTER_TIME_RANGE_1M]: [1, 'month'],
  [K_HISTORY_FILTER_TIME_RANGE_3M]: [MAXIMUM_HISTORY_FILTER_MONTH, 'month'],
};

/** The days up to now that a range stands for; chosen days stay as they are. */
export function windowOf(timeRange: string, lengths = spans): Partial<HistoryWindow> {
  const span = lengths[timeRange];
  return span
    ? {
        timeRange,
        startDate: dayjs()
          .subtract(...span)
          .toDate(),
        endDate: new Date(),
      }
    : { timeRange };
}

/** The whole days that a filter means at this moment: a history that stays open past midnight shows the new day, too. */
export function currentDays<Filter extends HistoryWindow>(filter: Filter, lengths?: Spans): Filter {
  const days = { ...filter, ...windowOf(filter.timeRange, lengths) };
  return { ...days, ...wholeDays(days) };
}

/** What tells the answers for some days from those for others. */
export const keyOfDays = ({ timeRange, startDate, endDate }: HistoryWindow) =>
  timeRange === K_HISTORY_FILTER_TIME_RANGE_CUSTOM ? [startDate, endDate] : timeRange;
