import { useVerified } from 'packages/account/useVerified';
import { type QueryState, useQuery } from 'packages/network';
import { Mutex } from 'packages/utils/Mutex';
import { useMemo } from 'react';
import { type PerpsPosition, usePerpsStore } from '../stores/usePerpsStore';
import { useProStore } from '../stores/useProStore';
import { useFetch } from '../useFetch';
import {
  getOpenPositions,
  getPerpsInstruments,
  getPerpsOpenOrders,
  getPerpsPositions,
  getPerpsTickers,
  getPerpsTradeHistory,
  type OpenOrdersFilter,
  type TradeHistoryFilter,
} from './api';
import {
  K_LIMIT_OPEN_ORDER,
  K_PERPS_INSTRUMENTS_QUERY_KEY,
  K_PERPS_OPEN_ORDERS_QUERY_KEY,
  K_PERPS_OPEN_POSITIONS_QUERY_KEY,
  K_PERPS_POSITIONS_QUERY_KEY,
  K_PERPS_TICKERS_QUERY_KEY,
  K_PERPS_TRADE_HISTORY_QUERY_KEY,
} from './constants';
import type { PerpsOrder } from './openOrders';
import { openPositionsIn } from './positions';

// They are the first reads of what the streams then keep up to date, so each new reader asks anew.
const asFirstRead = { staleTime: 0 };
/** For those that stand beside Pro's feeds, which ask already. */
const asFollower = { refetchOnMount: false };
type Reader = { refetchOnMount?: boolean };

export function useQueryPerpsTickers() {
  const fetch = useFetch(getPerpsTickers);
  return useQuery({
    queryKey: [K_PERPS_TICKERS_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data.tickers,
    ...asFirstRead,
  });
}

/** Whoever decides by the futures markets that are live waits here until a running request has ended. */
const perpsInstrumentsLock = new Mutex();

/** The futures markets with their rules, whether they are live or not. */
export function useQueryPerpsInstruments() {
  const fetch = useFetch(getPerpsInstruments);
  return useQuery({
    queryKey: [K_PERPS_INSTRUMENTS_QUERY_KEY],
    queryFn: async () => (await perpsInstrumentsLock.runExclusive(fetch)).data.data.instruments,
    // Whoever comes back must not wait for the next poll.
    refetchOnWindowFocus: 'always',
  });
}

const useIsLoggedInPerps = () => usePerpsStore(({ auth }) => auth.isLoggedInPerps);

export function useQueryPerpsOpenOrders(filter: OpenOrdersFilter, reader: Reader = {}) {
  const fetch = useFetch(getPerpsOpenOrders);
  return useQuery({
    queryKey: [K_PERPS_OPEN_ORDERS_QUERY_KEY, filter],
    queryFn: async () => (await fetch(filter)).data.data.orders,
    enabled: useIsLoggedInPerps(),
    ...asFirstRead,
    ...reader,
  });
}

const allOpenOrders = { limit: K_LIMIT_OPEN_ORDER };
const noOrders: PerpsOrder[] = [];

/** The customer's open orders on all futures markets. Pro's feeds keep them up to date. */
export function useOpenPerpsOrders(): QueryState<PerpsOrder[]> {
  const isLoggedInPro = useProStore(({ auth }) => auth.isLoggedInPro);
  const isLoggedInPerps = useIsLoggedInPerps();
  const { isVerified, state } = useVerified(noOrders);
  const query = useQueryPerpsOpenOrders(allOpenOrders, asFollower);
  if (!isVerified) return state;
  // Who has no key to futures has never been there.
  return isLoggedInPro && !isLoggedInPerps ? { data: noOrders, isError: false } : query;
}

/** Positions that hold something. */
export function useQueryOpenPositions(reader: Reader = {}) {
  const fetch = useFetch(getOpenPositions);
  return useQuery({
    queryKey: [K_PERPS_OPEN_POSITIONS_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data.positions,
    enabled: useIsLoggedInPerps(),
    ...asFirstRead,
    ...reader,
  });
}

/** One for each market in which the customer has ever traded, or chosen a leverage. */
export function useQueryPerpsPositions() {
  const fetch = useFetch(getPerpsPositions);
  return useQuery({
    queryKey: [K_PERPS_POSITIONS_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data.positions,
    enabled: useIsLoggedInPerps(),
    ...asFirstRead,
  });
}

type Options = { enabled?: boolean };

/** Fills and funding payments, newest first. */
export function useQueryPerpsTradeHistory(filter: TradeHistoryFilter, { enabled = true }: Options = {}) {
  const fetch = useFetch(getPerpsTradeHistory);
  return useQuery({
    queryKey: [K_PERPS_TRADE_HISTORY_QUERY_KEY, filter],
    queryFn: async () => (await fetch(filter)).data.data.trades,
    enabled: useIsLoggedInPerps() && enabled,
    ...asFirstRead,
  });
}

const noPositions: PerpsPosition[] = [];

/** What the customer holds on all futures markets. Pro's feeds keep it up to date. */
export function useOpenPerpsPositions(): QueryState<PerpsPosition[]> {
  const isLoggedInPro = useProStore(({ auth }) => auth.isLoggedInPro);
  const isLoggedInPerps = useIsLoggedInPerps();
  const { isVerified, state } = useVerified(noPositions);
  const { data: rows, isError, errorUpdateCount, refetch } = useQueryOpenPositions(asFollower);
  const data = useMemo(() => rows && openPositionsIn(rows), [rows]);
  if (!isVerified) return state;
  return isLoggedInPro && !isLoggedInPerps
    ? { data: noPositions, isError: false }
    : { data, isError, errorUpdateCount, refetch };
}
