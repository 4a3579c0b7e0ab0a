import { EmptyList, getFooterWording, type HistoryWindow } from 'modules/pro/trade/history/public';

/** In place of a history in which nothing has happened on those days. */
export const NoRecords = ({ of: { startDate, endDate, timeRange } }: { of: HistoryWindow }) => (
  <EmptyList title="pro.futures.empty_no_records.title" days={getFooterWording(startDate, endDate, timeRange)} />
);
