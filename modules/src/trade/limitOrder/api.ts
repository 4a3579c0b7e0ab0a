import i18n from 'packages/i18n';
import type { FetchConfig } from 'packages/network';

/** Amounts of limit orders are decimal texts in whole units. */
export type LimitOrderSide = 'buy' | 'sell';

/** An order that waits until the price reaches its target. */
export type RetailLimitOrder = {
  order_id: string;
  type: LimitOrderSide;
  base_currency: string;
  base_amount: string;
  /** Rupiah for one unit. */
  target_price: string;
  /** What a buyer pays, and a seller receives. */
  quote_amount_with_tax: string;
  quote_amount_without_tax: string;
  tax_amount: string;
  created_at: string;
};

export type LimitOrderCalculation = {
  base_amount: string;
  quote_amount_with_tax: string;
  quote_amount_without_tax: string;
  tax_amount: string;
  tax_percentage: number;
  bourse_fee: { amount: string; name: string };
};

/** What the open orders of a coin come to; for "IDR", those of all coins. */
export type LimitOrderHistorySummary = {
  open_order_buy_count: number;
  open_order_sell_count: number;
  total_open_order_buy: string;
  total_open_order_sell: string;
  /** In the coin itself. */
  total_open_order_sell_token: string;
  /** Rupiah that open orders of a side may still take, and may take in all. */
  remaining_open_order_buy: string;
  remaining_open_order_sell: string;
  max_limit_order_buy: string;
  max_limit_order_sell: string;
};

export type OpenOrderConfig = { base_limit: string; open_order_threshold_percentage: number };

/** Empty texts stand for all coins and both sides. */
export type OrderFilter = { currency?: string; type?: LimitOrderSide | '' };

type Orders = { data: RetailLimitOrder[] | null };

/** Null stands for an empty list; anything else that is no list tells nothing. */
export function ordersIn({ data }: Orders): RetailLimitOrder[] {
  if (data !== null && !Array.isArray(data)) throw new Error('No list of orders');
  return data ?? [];
}

const inLanguage = () => ({ 'Accept-Language': i18n.language });

export const getOpenOrders = (
  { currency = '', type = '' }: OrderFilter,
  end_timestamp?: string,
): FetchConfig<Orders> => ({
  url: '/v3/limit-order/history',
  params: { currency, type_filter: type, status_filter: 'open_only', end_timestamp },
});

export const getOrderSummary = (currency: string): FetchConfig<{ data: LimitOrderHistorySummary }> => ({
  url: '/v3/limit-order/history/summary',
  params: { currency },
});

export const getGlobalSummary = (): FetchConfig<{ data: { open_order_count?: number } }> => ({
  url: '/v3/limit-order/history/global-summary',
  showSnackbarOnError: false,
});

export const getOpenOrderConfig = (): FetchConfig<{ data: OpenOrderConfig }> => ({
  url: '/v3/limit-order/global-config',
});

export type OrderToCalculate = {
  amount: string;
  /** "IDR" or the coin: what `amount` counts. */
  amountCurrency: string;
  baseCurrency: string;
  quoteCurrency: string;
  expectedPrice: string;
  side: LimitOrderSide;
};

export const calculateOrder = (order: OrderToCalculate): FetchConfig<{ data: LimitOrderCalculation }> => ({
  url: '/v3/limit-order/calculate',
  params: {
    amount: order.amount,
    amount_currency: order.amountCurrency,
    base_currency: order.baseCurrency,
    expected_price: order.expectedPrice,
    quote_currency: order.quoteCurrency,
    side: order.side,
  },
  headers: inLanguage(),
});

export type OrderToCreate = {
  amount: string;
  amountCurrency: string;
  base: string;
  quote: string;
  side: LimitOrderSide;
  targetPrice: string;
};

export const createOrder = ({ amountCurrency, targetPrice, ...order }: OrderToCreate): FetchConfig => ({
  method: 'POST',
  url: '/v3/limit-order/create',
  data: {
    payload: { ...order, amount_currency: amountCurrency, target_price: targetPrice, time_in_force: 'gtc' },
  },
});

export type OrderChange = { orderId: string; amount: string; amountCurrency: string; targetPrice: string };

export const editOrder = ({ orderId, amount, amountCurrency, targetPrice }: OrderChange): FetchConfig => ({
  method: 'PUT',
  url: `/v3/limit-order/${encodeURIComponent(orderId)}`,
  data: { payload: { amount, amount_currency: amountCurrency, target_price: targetPrice } },
});

export const cancelOrder = (orderId: string): FetchConfig => ({
  method: 'DELETE',
  url: `/v3/limit-order/cancel/${encodeURIComponent(orderId)}`,
  headers: inLanguage(),
});

export const cancelOrders = ({ currency, type }: OrderFilter): FetchConfig => ({
  method: 'DELETE',
  url: '/v3/limit-order/open-orders',
  data: { currency: currency || 'ALL CURRENCIES', type_filter: type || 'all' },
  headers: inLanguage(),
});

export type TradeRule = { min_trading_amount: string; max_trading_amount: string };

/** How small and how large an order of a coin may be, in rupiah. */
export const getTradeRules = (currencyGroup: string): FetchConfig<{ data: TradeRule[] }> => ({
  url: `/v3/trade/rules?base=${encodeURIComponent(currencyGroup)}`,
});

/** What an order that is changed may use of the customer's balance. */
export const getAvailableBalance = (orderId: string): FetchConfig<{ data: { available_balance: string } }> => ({
  url: `/v3/limit-order/${encodeURIComponent(orderId)}/available-balance`,
});
