import {
  type HistoryWindow,
  K_HISTORY_FILTER_TIME_RANGE_1M,
  K_HISTORY_FILTER_TIME_RANGE_1W,
  K_HISTORY_FILTER_TIME_RANGE_3M,
  currentDays as wholeDaysOf,
} from 'modules/pro/trade/history/public';

/** How far back the histories of futures reach. */
export const MONTHS = 12;

/** A month has 30 days here. */
export const currentDays = <Filter extends HistoryWindow>(filter: Filter): Filter =>
  wholeDaysOf(filter, {
    [K_HISTORY_FILTER_TIME_RANGE_1W]: [7, 'day'],
    [K_HISTORY_FILTER_TIME_RANGE_1M]: [30, 'day'],
    [K_HISTORY_FILTER_TIME_RANGE_3M]: [90, 'day'],
  });
