import {
  currentDays,
  type HistoryWindow,
  K_HISTORY_FILTER_TIME_RANGE_1M,
  K_HISTORY_FILTER_TIME_RANGE_1W,
  K_HISTORY_FILTER_TIME_RANGE_3M,
} from 'modules/pro/trade/history/public';

/** The days of a filter, as `currentDays` does for spot, but a month has 30 of them. */
export const currentFuturesDays = <Filter extends HistoryWindow>(filter: Filter): Filter =>
  currentDays(filter, {
    [K_HISTORY_FILTER_TIME_RANGE_1W]: [7, 'day'],
    [K_HISTORY_FILTER_TIME_RANGE_1M]: [30, 'day'],
    [K_HISTORY_FILTER_TIME_RANGE_3M]: [90, 'day'],
  });
