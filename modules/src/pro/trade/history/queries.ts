/*
 * Reads the histories of orders, trades and funds, and the details of single entries. Orders and
 * trades share one paged query and differ in their source; funds come in one answer. The three
 * lists wait for a verified customer and work out their days at each fetch, while the cache key
 * holds the range. Requests run inside ensureLogin.
 */
import { fetchConfigBuilder, K_DEFAULT_PAIR, useFetch, useLoginPro } from 'modules/pro/core/public';
import { type FundsWanted, fundsEntry, getFundingHistory } from 'modules/pro/shared/public';
import { useVerified } from 'packages/account/useVerified';
import { lastPage } from 'packages/components/states/useNextPage';
import { onceBy, RetailQueryKeys, useInfiniteQuery, useQuery } from 'packages/network';
import { maybe } from 'packages/network/form';
import { getOrderHistory, getTradeHistory, type HistoryPage } from '../orders/api';
import { type SpotOrder, spotOrder } from '../orders/spotOrder';
import { type SpotTrade, spotTrade } from '../orders/spotTrade';
import { currentDays, type HistoryWindow, keyOfDays } from './window';

/**
 * One array for all renders, so its identity doesn't change from one to the next.
 */
const noEntries: never[] = [];

/** The market and the days that are wanted. */
type Wanted = HistoryWindow & { pair: string };

/**
 * The key keeps the caches of different sources apart. idOf has to be unique for each entry, since
 * entries with the same id are shown as one.
 */
type Source<Entry> = {
  key: string;
  pageSize: number;
  read: (page: HistoryPage) => Promise<Entry[]>;
  idOf: (entry: Entry) => string;
};

/** Pages are numbered, and the first one with nothing in it is the last. New entries push old ones on to the next page. */
function usePages<Entry>({ key, pageSize, read, idOf }: Source<Entry>, wanted: Wanted) {
  const { ensureLogin } = useLoginPro();
  const { isVerified, state } = useVerified(noEntries as Entry[]);
  // "BTC/IDR" becomes "BTC-IDR". This happens before the key is built, so both spellings share one
  // cache entry.
  const symbol = wanted.pair === K_DEFAULT_PAIR ? '' : wanted.pair.replace('/', '-');
  const query = useInfiniteQuery({
    queryKey: [key, symbol, keyOfDays(wanted)],
    queryFn: ({ pageParam: page }) => {
      // Worked out here and not at render, because the key of a named range stays the same
      // overnight: a refetch after midnight then reaches to the end of the new day.
      const { startDate, endDate } = currentDays(wanted);
      const days = { t_start: startDate.getTime(), t_end: endDate.getTime() };
      return ensureLogin(() => read({ symbol, ...days, page, page_size: pageSize }));
    },
    initialPageParam: 0,
    // Pages count from 0, so the number of pages read is the number of the next: after pages 0 and
    // 1 comes 2. A page that is merely short doesn't end the list.
    getNextPageParam: (last: Entry[], pages) => (last.length ? pages.length : undefined),
    // If a new order arrives between two fetches, the last entry of page 0 comes again on page 1;
    // one of the two is kept. The paging above still sees the pages as they came.
    select: ({ pages }) => onceBy(idOf)(pages),
    enabled: isVerified,
  });
  // A disabled query with nothing cached would stay pending, so another state stands in for it,
  // along with the fields for paging.
  return isVerified ? query : { ...state, ...lastPage };
}

export function useQueryOrderHistory(wanted: Wanted) {
  const fetchOrders = useFetch(getOrderHistory);
  return usePages(
    {
      key: RetailQueryKeys.K_PRO_ORDER_HISTORY_QUERY_KEY,
      pageSize: 100,
      // An answer without orders counts as an empty page and so ends the paging.
      read: async (page): Promise<SpotOrder[]> => (await fetchOrders(page)).data.data?.orders ?? [],
      idOf: ({ order_id }) => order_id,
    },
    wanted,
  );
}

export function useQueryTradeHistory(wanted: Wanted) {
  const fetchTrades = useFetch(getTradeHistory);
  return usePages(
    {
      key: RetailQueryKeys.K_PRO_TRADE_HISTORY_QUERY_KEY,
      pageSize: 50,
      // As with orders, an answer without trades ends the paging.
      read: async (page): Promise<SpotTrade[]> => (await fetchTrades(page)).data.data?.trades ?? [],
      idOf: ({ trade_id }) => trade_id,
    },
    wanted,
  );
}

const noFunds = {
  deposits: [],
  withdrawals: [],
  internal_deposits: [],
  internal_withdrawals: [],
  internal_deposit_perps: [],
  internal_withdrawal_perps: [],
};

/** Money that has moved into and out of the Pro wallets, as much of it as one answer holds. */
export function useFundsHistory(days: HistoryWindow, wanted: Omit<FundsWanted, 'from' | 'to'>) {
  const fetchHistory = useFetch(getFundingHistory);
  const { ensureLogin } = useLoginPro();
  const { isVerified, state } = useVerified(noFunds);
  const query = useQuery({
    queryKey: [RetailQueryKeys.K_PRO_FUNDS_TRANSFER_HISTORY_QUERY_KEY, wanted, keyOfDays(days)],
    // The days are worked out at the fetch for the same reason as in the paged histories. The
    // caller's part can't hold "from" or "to", as its type leaves them out.
    queryFn: () => {
      const { startDate, endDate } = currentDays(days);
      const asked = { ...wanted, from: startDate.getTime(), to: endDate.getTime() };
      // An answer without data becomes empty lists, so readers find each list in place.
      return ensureLogin(async () => (await fetchHistory(asked)).data.data ?? noFunds);
    },
    enabled: isVerified,
  });
  return isVerified ? query : state;
}

const getFundingDetail = (params: Movement) =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/fe-api/get-funding-detail',
    params,
    answer: fundsEntry,
    showSnackbarOnError: true,
  });

type Movement = { deposit_id?: string; withdrawal_id?: string };

/** How one deposit or withdrawal stands now. */
export function useFundingDetail(movement: Movement) {
  const fetchDetail = useFetch(getFundingDetail);
  const { ensureLogin } = useLoginPro();
  // The whole movement is part of the key, so a deposit and a withdrawal with equal ids are cached
  // apart. Unlike the lists, this doesn't wait for verification.
  return useQuery({
    queryKey: [RetailQueryKeys.K_PRO_FUNDING_DETAIL_QUERY_KEY, movement],
    queryFn: () => ensureLogin(async () => (await fetchDetail(movement)).data.data),
  });
}

/**
 * Puts the fields under the names that the request uses: timeStart, for one, goes out as t_start.
 */
const getOrderDetail = ({ orderId: order_id, symbol, timeStart: t_start, timeEnd: t_end }: OrderOfHistory) =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/private/get-order-details',
    params: { order_id, symbol, t_end, t_start },
    answer: { order_info: spotOrder, trades_info: maybe([spotTrade]) },
  });

/** An order, and the days of the history that it stands in. */
type OrderOfHistory = { orderId: string; symbol: string; timeStart: number; timeEnd: number };

export function useGetOrderDetailQuery(order: OrderOfHistory) {
  const fetchDetail = useFetch(getOrderDetail);
  const { ensureLogin } = useLoginPro();
  // The key holds the days, too: the same order opened from a history of other days is fetched
  // again.
  return useQuery({
    queryKey: [RetailQueryKeys.K_PRO_GET_ORDER_DETAIL_QUERY_KEY, order],
    queryFn: () =>
      ensureLogin(async () => {
        const { data } = (await fetchDetail(order)).data;
        // Throwing puts the query into its error state, and readers of a successful one needn't
        // check for missing data.
        if (!data) throw new Error('Response data is undefined');
        return data;
      }),
  });
}
