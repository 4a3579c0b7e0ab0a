/** A list that the exchange wants to be asked for again every so many seconds. */
export type Polled<Entry> = { list: Entry[]; refresh_rate_seconds?: number };

/** As `refetchInterval` of a query over such a list. */
export const atServersPace = ({ state }: { state: { data?: Polled<unknown> } }) =>
  1000 * (state.data?.refresh_rate_seconds || 5);
