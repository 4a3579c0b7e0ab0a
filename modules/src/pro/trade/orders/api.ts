/*
 * Describes the requests for reading, placing and cancelling spot orders. These functions only
 * build request configs; whoever takes a config sends it. The names used in the app are turned
 * into those of the exchange here, and placing and cancelling also carry their own reader for
 * refusals.
 */
import { cancelRefusalIn, fetchConfigBuilder, orderRefusalIn, type ProAnswer } from 'modules/pro/core/public';
import { amount, maybe, text } from 'packages/network/form';
import { spotOrder } from './spotOrder';
import { spotTrade } from './spotTrade';

/** Those on all markets. */
export const getOpenOrders = () =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/private/get-open-orders',
    params: { page: 0, page_size: 200, symbol: '' },
    answer: { orders: maybe([spotOrder]) },
    isTrackErrorEnabled: true,
  });

/** A page of a history, from 0. Without a symbol it tells of all markets. */
export type HistoryPage = { page?: number; page_size: number; symbol: string; t_end: number; t_start: number };

/**
 * The caller sets the time window in milliseconds, as placing does around a press.
 */
export const getOrderHistory = (params: HistoryPage) =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/private/get-order-history',
    params,
    answer: { orders: maybe([spotOrder]) },
  });

export const getTradeHistory = (params: HistoryPage) =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/private/get-trade-history',
    params,
    answer: { trades: maybe([spotTrade]) },
  });

/** In plain decimals. A market order names what is to be spent, or what is to be sold. */
export type WantedOrder = { clientOrderId: string; symbol: string; side: 'BUY' | 'SELL' } & (
  | { type: 'LIMIT'; price: string; size: string; timeInForce: string; isPostOnly: boolean }
  | { type: 'MARKET'; notional: string }
  | { type: 'MARKET'; size: string }
);

/**
 * The fields are listed one by one, so a new field of an order isn't sent until it is added here.
 */
function paramsOf(order: WantedOrder) {
  const { clientOrderId: client_order_id, symbol, side, type } = order;
  if (type === 'MARKET') {
    // Both market forms share one type, so the presence of notional tells them apart. Within this
    // function the name amount hides the imported reader that postOrder uses.
    const amount = 'notional' in order ? { notional: order.notional } : { size: order.size };
    return { client_order_id, side, symbol, type, ...amount };
  }
  const { price, size, timeInForce: time_in_force, isPostOnly } = order;
  // Spreading false adds nothing, so exec_inst is left out altogether unless the order is
  // post-only.
  const instruction = isPostOnly && { exec_inst: 'POST_ONLY' };
  return { client_order_id, price, side, size, symbol, time_in_force, type, ...instruction };
}

/** `cum_size` is what was filled of it at once. */
export type PlacedOrder = ProAnswer<{ order_id?: string; type?: string; status?: string; cum_size?: string }>;

/**
 * The answer's fields may each be absent, so callers have to check for the order_id themselves.
 */
export const postOrder = (order: WantedOrder) => ({
  ...fetchConfigBuilder({
    method: 'post',
    url: '/v1/private/place-order',
    params: paramsOf(order),
    answer: { order_id: maybe(text), type: maybe(text), status: maybe(text), cum_size: maybe(amount) },
    isTrackErrorEnabled: true,
  }),
  refusalIn: orderRefusalIn,
});

/**
 * Shared by both ways of cancelling, so that they report errors and read refusals alike.
 */
const cancel = (url: string, params: Record<string, string>) => ({
  ...fetchConfigBuilder({ method: 'post', url, params, showSnackbarOnError: true }),
  refusalIn: cancelRefusalIn,
});

export const postCancelOrder = (params: { order_id: string; symbol: string }) =>
  cancel('/v1/private/cancel-order', params);

/**
 * Sends no symbol: this isn't limited to the market on screen.
 */
export const postCancelAllOrders = () => cancel('/v1/private/cancel-all-orders', {});
