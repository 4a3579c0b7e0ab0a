/*
 * Wraps the limit order API functions in query hooks, one function to a hook. Each hook takes the
 * payload out of the answer and puts any arguments it has into its query key, so another currency,
 * side or order gets a cache entry of its own. The open order list and the two summaries run only
 * for a logged-in customer, while the config and the trade rules can be read by guests too.
 */
import { useAuth } from 'packages/auth/useAuth';
import { RetailQueryKeys, readOn, useFetch, useInfiniteQuery, useQuery } from 'packages/network';
import {
  calculateOrder,
  getAvailableBalance,
  getGlobalSummary,
  getOpenOrderConfig,
  getOpenOrders,
  getOrderSummary,
  getTradeRules,
  type LimitOrderHistorySummary,
  type OrderFilter,
  type OrderToCalculate,
  type RetailLimitOrder,
} from './api';

const {
  TRADING_LIMIT_ORDER_AVAILABLE_BALANCE,
  TRADING_LIMIT_ORDER_CALCULATE,
  TRADING_LIMIT_ORDER_GLOBAL_SUMMARY,
  TRADING_LIMIT_ORDER_HISTORY_SUMMARY,
  TRADING_OPEN_ORDER_CONFIG_QUERY_KEY,
  TRADING_OPEN_ORDER_QUERY_KEY,
  TRADING_TRADE_RULES_QUERY_KEY,
} = RetailQueryKeys;

/** The customer's open orders as one list that grows with each `fetchNextPage`. */
export function useQueryOpenOrderList({ currency = '', type = '' }: OrderFilter = {}) {
  const fetch = useFetch(getOpenOrders);
  const { isLoggedIn } = useAuth();
  return useInfiniteQuery({
    queryKey: [TRADING_OPEN_ORDER_QUERY_KEY, currency, type],
    // The first page is asked for without a `pageParam`; later ones pass the string that `earlier`
    // derives from the orders already read.
    queryFn: async ({ pageParam }) => (await fetch({ currency, type }, pageParam)).data.data,
    initialPageParam: undefined as string | undefined,
    ...earlier,
    enabled: isLoggedIn,
    placeholderData: isLoggedIn ? undefined : { pages: [[]], pageParams: [undefined] },
  });
}

/**
 * Tells orders apart by `order_id` and reads on from the `created_at` of the last one. It stands
 * below the hook that spreads it, which works because the hook body runs only after the module has
 * been evaluated.
 */
const earlier = readOn(
  (order: RetailLimitOrder) => order.order_id,
  (last) => last.created_at,
);

/**
 * Zeros shown to guests, for whom the summary query never runs and would otherwise have no data.
 */
const ofGuests: LimitOrderHistorySummary = {
  open_order_buy_count: 0,
  open_order_sell_count: 0,
  total_open_order_buy: '0',
  total_open_order_sell: '0',
  total_open_order_sell_token: '0',
  remaining_open_order_buy: '0',
  remaining_open_order_sell: '0',
  max_limit_order_buy: '0',
  max_limit_order_sell: '0',
};

export function useQueryLimitOrderHistorySummary(currency: string) {
  const fetch = useFetch(getOrderSummary);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [TRADING_LIMIT_ORDER_HISTORY_SUMMARY, currency],
    queryFn: async () => (await fetch(currency)).data.data,
    enabled: isLoggedIn,
    placeholderData: isLoggedIn ? undefined : ofGuests,
  });
}

/** How many open orders the customer has in all. */
export function useQueryLimitOrderGlobalSummary() {
  // Guests get no placeholder here, so `data` stays undefined for them.
  const fetch = useFetch(getGlobalSummary);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [TRADING_LIMIT_ORDER_GLOBAL_SUMMARY],
    queryFn: async () => (await fetch()).data.data,
    enabled: isLoggedIn,
  });
}

export function useQueryOpenOrderConfig() {
  const fetch = useFetch(getOpenOrderConfig);
  return useQuery({
    queryKey: [TRADING_OPEN_ORDER_CONFIG_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data,
  });
}

/** What an order would come to. */
export function useQueryLimitOrderCalculate({ enabled, ...order }: OrderToCalculate & { enabled: boolean }) {
  const fetch = useFetch(calculateOrder);
  return useQuery({
    queryKey: [TRADING_LIMIT_ORDER_CALCULATE, order],
    // `enabled` is kept out of `order`, so it reaches neither the key nor the request, and
    // switching it leads back to the same cached result.
    queryFn: async () => (await fetch(order)).data.data,
    enabled,
  });
}

export function useQueryTradeRules({ currencyGroup }: { currencyGroup: string }) {
  const fetch = useFetch(getTradeRules);
  return useQuery({
    queryKey: [TRADING_TRADE_RULES_QUERY_KEY, currencyGroup],
    // The answer is a list of which only the first entry counts. An empty list becomes null,
    // because a query function may not resolve to undefined.
    queryFn: async () => (await fetch(currencyGroup)).data.data[0] ?? null,
  });
}

export function useQueryLimitOrderAvailableBalance({ orderId = '' }: { orderId?: string }) {
  const fetch = useFetch(getAvailableBalance);
  // Waits until there is an order id to ask about.
  return useQuery({
    queryKey: [TRADING_LIMIT_ORDER_AVAILABLE_BALANCE, orderId],
    queryFn: async () => (await fetch(orderId)).data.data.available_balance,
    enabled: orderId !== '',
  });
}
