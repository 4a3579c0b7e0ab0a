import i18n from 'packages/i18n';
import { type FetchConfig, request } from 'packages/network';
import { amount, anything, type Formed, maybe, number, oneOf, text } from 'packages/network/form';

/** Amounts of limit orders are in whole units. */
const limitOrderSide = oneOf('buy', 'sell');
export type LimitOrderSide = Formed<typeof limitOrderSide>;

/** An order that waits until the price reaches its target. */
const retailLimitOrder = {
  order_id: text,
  type: limitOrderSide,
  base_currency: text,
  base_amount: amount,
  /** Rupiah for one unit. */
  target_price: amount,
  /** What a buyer pays, and a seller receives. */
  quote_amount_with_tax: amount,
  quote_amount_without_tax: amount,
  tax_amount: amount,
  created_at: text,
};
export type RetailLimitOrder = Formed<typeof retailLimitOrder>;

const limitOrderCalculation = {
  base_amount: amount,
  quote_amount_with_tax: amount,
  quote_amount_without_tax: amount,
  tax_amount: amount,
  tax_percentage: number,
  bourse_fee: { amount, name: text },
};
export type LimitOrderCalculation = Formed<typeof limitOrderCalculation>;

/** What the open orders of a coin come to; for "IDR", those of all coins. */
const limitOrderHistorySummary = {
  open_order_buy_count: number,
  open_order_sell_count: number,
  total_open_order_buy: amount,
  total_open_order_sell: amount,
  /** In the coin itself. */
  total_open_order_sell_token: amount,
  /** Rupiah that open orders of a side may still take, and may take in all. */
  remaining_open_order_buy: amount,
  remaining_open_order_sell: amount,
  max_limit_order_buy: amount,
  max_limit_order_sell: amount,
};
export type LimitOrderHistorySummary = Formed<typeof limitOrderHistorySummary>;

const openOrderConfig = { base_limit: amount, open_order_threshold_percentage: number };
export type OpenOrderConfig = Formed<typeof openOrderConfig>;

/** Empty texts stand for all coins and both sides. */
export type OrderFilter = { currency?: string; type?: LimitOrderSide | '' };

const inLanguage = () => ({ 'Accept-Language': i18n.language });

export const getOpenOrders = ({ currency = '', type = '' }: OrderFilter, end_timestamp?: string) =>
  request({
    url: '/v3/limit-order/history',
    params: { currency, type_filter: type, status_filter: 'open_only', end_timestamp },
    // Null stands for an empty list.
    answer: { data: maybe([retailLimitOrder]) },
  });

export const getOrderSummary = (currency: string) =>
  request({
    url: '/v3/limit-order/history/summary',
    params: { currency },
    answer: { data: limitOrderHistorySummary },
  });

export const getGlobalSummary = () =>
  request({
    url: '/v3/limit-order/history/global-summary',
    showSnackbarOnError: false,
    answer: { data: { open_order_count: maybe(number) } },
  });

export const getOpenOrderConfig = () =>
  request({
    url: '/v3/limit-order/global-config',
    answer: { data: openOrderConfig },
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

export const calculateOrder = (order: OrderToCalculate) =>
  request({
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
    answer: { data: limitOrderCalculation },
  });

type OrderToCreate = {
  amount: string;
  amountCurrency: string;
  base: string;
  quote: string;
  side: LimitOrderSide;
  targetPrice: string;
};

export const createOrder = ({ amountCurrency, targetPrice, ...order }: OrderToCreate) =>
  request({
    method: 'POST',
    url: '/v3/limit-order/create',
    data: {
      payload: { ...order, amount_currency: amountCurrency, target_price: targetPrice, time_in_force: 'gtc' },
    },
    answer: { data: anything },
  });

type OrderChange = { orderId: string; amount: string; amountCurrency: string; targetPrice: string };

export const editOrder = ({ orderId, amount, amountCurrency, targetPrice }: OrderChange) =>
  request({
    method: 'PUT',
    url: `/v3/limit-order/${encodeURIComponent(orderId)}`,
    data: { payload: { amount, amount_currency: amountCurrency, target_price: targetPrice } },
    answer: { data: anything },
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

const tradeRule = { min_trading_amount: amount, max_trading_amount: amount };
export type TradeRule = Formed<typeof tradeRule>;

/** How small and how large an order of a coin may be, in rupiah. */
export const getTradeRules = (currencyGroup: string) =>
  request({
    url: `/v3/trade/rules?base=${encodeURIComponent(currencyGroup)}`,
    answer: { data: [tradeRule] },
  });

/** What an order that is changed may use of the customer's balance. */
export const getAvailableBalance = (orderId: string) =>
  request({
    url: `/v3/limit-order/${encodeURIComponent(orderId)}/available-balance`,
    answer: { data: { available_balance: amount } },
  });
