import { useQuery } from 'packages/network';
import type { Mutex } from 'packages/utils/Mutex';
import { usePerpsStore } from '../stores/usePerpsStore';
import { useFetch } from '../useFetch';
import {
  getOpenPositions,
  getPerpsInstruments,
  getPerpsOpenOrders,
  getPerpsPositions,
  getPerpsTickers,
  type OpenOrdersFilter,
} from './api';
import {
  K_PERPS_INSTRUMENTS_QUERY_KEY,
  K_PERPS_OPEN_ORDERS_QUERY_KEY,
  K_PERPS_OPEN_POSITIONS_QUERY_KEY,
  K_PERPS_POSITIONS_QUERY_KEY,
  K_PERPS_TICKERS_QUERY_KEY,
} from './constants';

// They are the first reads of what the streams then keep up to date, so each new reader asks anew.
const asFirstRead = { staleTime: 0 };

/** What an answer has to hold, or it has failed: nobody may take it for "none". */
function known<Value>(value: Value | undefined | null): Value {
  if (typeof value !== 'object' || value === null) throw new Error('Not the answer of the futures exchange');
  return value;
}

export function useQueryPerpsTickers() {
  const fetch = useFetch(getPerpsTickers);
  return useQuery({
    queryKey: [K_PERPS_TICKERS_QUERY_KEY],
    queryFn: async () => Object.values(known((await fetch()).data.data?.tickers)),
    ...asFirstRead,
  });
}

/** The futures markets with their rules. Whoever decides by them waits for the mutex. */
export function useQueryPerpsInstruments({
  mutex,
  ...options
}: {
  mutex: Mutex;
  enabled?: boolean;
  refetchInterval?: number | false;
}) {
  const fetch = useFetch(getPerpsInstruments);
  return useQuery({
    queryKey: [K_PERPS_INSTRUMENTS_QUERY_KEY],
    queryFn: async () => known((await mutex.runExclusive(() => fetch())).data.data?.instruments),
    ...asFirstRead,
    ...options,
  });
}

const useIsLoggedInPerps = () => usePerpsStore(({ auth }) => auth.isLoggedInPerps);

export function useQueryPerpsOpenOrders(filter: OpenOrdersFilter) {
  const fetch = useFetch(getPerpsOpenOrders);
  return useQuery({
    queryKey: [K_PERPS_OPEN_ORDERS_QUERY_KEY, filter],
    queryFn: async () => known((await fetch(filter)).data.data?.orders),
    enabled: useIsLoggedInPerps(),
    ...asFirstRead,
  });
}

/** Positions that hold something. */
export function useQueryOpenPositions() {
  const fetch = useFetch(getOpenPositions);
  return useQuery({
    queryKey: [K_PERPS_OPEN_POSITIONS_QUERY_KEY],
    queryFn: async () => known((await fetch()).data.data?.positions),
    enabled: useIsLoggedInPerps(),
    ...asFirstRead,
  });
}

/** One for each market in which the customer has ever traded, or chosen a leverage. */
export function useQueryPerpsPositions() {
  const fetch = useFetch(getPerpsPositions);
  return useQuery({
    queryKey: [K_PERPS_POSITIONS_QUERY_KEY],
    queryFn: async () => known((await fetch()).data.data?.positions),
    enabled: useIsLoggedInPerps(),
    ...asFirstRead,
  });
}
