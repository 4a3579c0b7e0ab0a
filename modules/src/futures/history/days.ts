import dayjs from 'dayjs';
import {
  type HistoryWindow,
  K_HISTORY_FILTER_TIME_RANGE_1M,
  K_HISTORY_FILTER_TIME_RANGE_1W,
  K_HISTORY_FILTER_TIME_RANGE_3M,
} from 'modules/pro/trade/history/public';

/** How far back the histories of futures reach. */
export const MONTHS = 12;

const spans: Record<string, number | undefined> = {
  [K_HISTORY_FILTER_TIME_RANGE_1W]: 7,
  [K_HISTORY_FILTER_TIME_RANGE_1M]: 30,
  [K_HISTORY_FILTER_TIME_RANGE_3M]: 90,
};

/** The days that a filter means today; those that the customer has chosen stay. */
export function currentDays<Filter extends HistoryWindow>(filter: Filter): Filter {
  const span = spans[filter.timeRange];
  if (span === undefined) return filter;
  const today = dayjs();
  return {
    ...filter,
    startDate: today.subtract(span, 'day').startOf('day').toDate(),
    endDate: today.endOf('day').toDate(),
  };
}
