import {
  getPerpsOrderHistory,
  getPerpsTradeHistory,
  K_DEFAULT_PAIR,
  K_PERPS_ORDER_HISTORY_LIMIT,
  K_PERPS_ORDER_HISTORY_QUERY_KEY,
  K_PERPS_TRADE_HISTORY_LIMIT,
  K_PERPS_TRADE_HISTORY_QUERY_KEY,
  type PerpsOrder,
  type PerpsTrade,
  useFetch,
  useLoginPro,
  usePerpsStore,
} from 'modules/pro/core/public';
import { type HistoryFilters, type HistoryWindow, keyOfDays } from 'modules/pro/trade/history/public';
import { useVerified } from 'packages/account/useVerified';
import { lastPage } from 'packages/components/states/useNextPage';
import { readOn, useInfiniteQuery, useQuery } from 'packages/network';
import { currentFuturesDays } from './days';

/** What is asked for besides the days. */
type Asked = { symbol?: string; side?: string; status?: string; feeTypes?: string[] };
type Page = { limit: number; timeStart: number; timeEnd: number };

type Source<Row> = {
  key: string;
  limit: number;
  days: HistoryWindow;
  asked: Asked;
  read: (asked: Asked & Page) => Promise<Row[]>;
  /** Goes on from the last row to earlier ones. */
  earlier: ReturnType<typeof readOn<Row, number>>;
};

const none: never[] = [];
/** Who has no key to futures has never been there. */
const hasKey = () => usePerpsStore.getState().auth.isLoggedInPerps;

/** Newest first, as one list that grows with each `fetchNextPage`. */
function useHistory<Row>({ key, limit, days, asked, read, earlier }: Source<Row>) {
  const { ensureLogin } = useLoginPro();
  const { isVerified, state } = useVerified(none as Row[]);
  const query = useInfiniteQuery({
    queryKey: [key, 'pages', asked, keyOfDays(days)],
    queryFn: ({ pageParam }) =>
      ensureLogin(async () => {
        if (!hasKey()) return [];
        // "The last week" is another one after midnight.
        const { startDate, endDate } = currentFuturesDays(days);
        return read({ ...asked, limit, timeStart: startDate.getTime(), timeEnd: pageParam ?? endDate.getTime() });
      }),
    initialPageParam: undefined as number | undefined,
    ...earlier,
    enabled: isVerified,
    staleTime: 0,
  });
  return isVerified ? query : { ...state, ...lastPage };
}

const symbolOf = (pair: string) => (pair === K_DEFAULT_PAIR ? undefined : pair);

const earlierOrders = readOn(
  (order: PerpsOrder) => order.order_id,
  (last) => last.created_at,
);

export function useOrderHistory(filter: HistoryFilters['perpsOrders']) {
  const fetch = useFetch(getPerpsOrderHistory);
  return useHistory({
    key: K_PERPS_ORDER_HISTORY_QUERY_KEY,
    limit: K_PERPS_ORDER_HISTORY_LIMIT,
    days: filter,
    asked: { symbol: symbolOf(filter.pair), side: filter.side, status: filter.status },
    read: async (asked) => (await fetch(asked)).data.data.orders,
    earlier: earlierOrders,
  });
}

/** The kind of fee that is no trade's. */
export const FUNDING = 'Funding';

export type TradeRow = PerpsTrade & { id: string };

/** The exchange gives them no ids, and two may be alike in everything: the second one counts as the second. */
function withIds(trades: PerpsTrade[]): TradeRow[] {
  const times = new Map<string, number>();
  return trades.map((trade) => {
    const looks = JSON.stringify(trade);
    const time = (times.get(looks) ?? 0) + 1;
    times.set(looks, time);
    return { ...trade, id: `${looks}${time}` };
  });
}

const earlierTrades = readOn(
  (trade: TradeRow) => trade.id,
  (last) => last.traded_at,
);

/** Fills and funding payments, or only those with one of the fees. */
export function useTradeHistory({ feeTypes, pair, ...days }: HistoryWindow & { pair: string; feeTypes?: string[] }) {
  const fetch = useFetch(getPerpsTradeHistory);
  return useHistory({
    key: K_PERPS_TRADE_HISTORY_QUERY_KEY,
    limit: K_PERPS_TRADE_HISTORY_LIMIT,
    days,
    asked: { symbol: symbolOf(pair), feeTypes },
    read: async (asked) => withIds((await fetch(asked)).data.data.trades),
    earlier: earlierTrades,
  });
}

/** The parts in which an order was filled. */
export function useFills({ order_id: orderId, symbol }: Pick<PerpsOrder, 'order_id' | 'symbol'>) {
  const fetch = useFetch(getPerpsTradeHistory);
  const { ensureLogin } = useLoginPro();
  const { isVerified, state } = useVerified(none as PerpsTrade[]);
  const query = useQuery({
    queryKey: [K_PERPS_TRADE_HISTORY_QUERY_KEY, 'fills', orderId],
    queryFn: () => ensureLogin(async () => (hasKey() ? (await fetch({ orderId, symbol })).data.data.trades : [])),
    enabled: isVerified,
    staleTime: 0,
  });
  return isVerified ? query : state;
}
