/*
 * Describes the requests of the futures API and the form of their answers; nothing is sent here.
 * Market data goes through `publicRequest`, and what belongs to a customer through
 * `fetchConfigBuilderPerps`, which signs the parameters as soon as it is called. The types of the
 * records are derived from the same forms that read the answers. Requests that place, close or
 * cancel also carry a `refusalIn` for the answer.
 */
import { FeatureFlagStatus } from 'packages/navigation/featureControl';
import { amount, type Formed, maybe, number, oneOf, type Reader, readerOf, text } from 'packages/network/form';
import { fetchConfigBuilderPerps, publicRequest } from '../fetchConfigBuilder';
import { cancelRefusalIn, orderRefusalIn } from '../orders';
import type { ProAnswer } from '../types';
import { perpsOrder } from './openOrders';

// Records of futures, as the exchange names their fields.

/** What a futures market does. */
const ticker = {
  symbol: text,
  last_price: number,
  prev_price_24h: maybe(number),
  high_24h: maybe(number),
  low_24h: maybe(number),
  vol_24h: maybe(number),
  mark_price: maybe(number),
  funding_rate: maybe(number),
  predicted_funding_rate: maybe(number),
  open_interest: maybe(number),
  last_updated_at: maybe(number),
};
/**
 * Follows from the form above, so a new field is added there and the type comes along.
 */
export type PerpsTickerRow = Formed<typeof ticker>;

/** A list, or a record by symbol. */
export const perpsTickers: Reader<PerpsTickerRow[]> = (value) =>
  readerOf([ticker])(value && typeof value === 'object' ? Object.values(value) : value);

/** The rules of a futures market. */
const instrument = {
  symbol: text,
  status: oneOf(...Object.values(FeatureFlagStatus)),
  underlying_asset: maybe(text),
  settlement_asset: maybe(text),
  price_tick_size: maybe(amount),
  quantity_tick_size: maybe(amount),
  min_price: maybe(amount),
  max_price: maybe(amount),
  min_size: maybe(amount),
  max_size: maybe(amount),
  max_pos_limit: maybe(amount),
  initial_margin_requirement: maybe(amount),
  maker_fee: maybe(amount),
  taker_fee: maybe(amount),
  broker_maker_fee: maybe(amount),
  broker_taker_fee: maybe(amount),
  cfx_maker_fee: maybe(amount),
  cfx_taker_fee: maybe(amount),
  funding_rate: maybe(amount),
  predicted_funding_rate: maybe(amount),
  funding_interval_ms: maybe(number),
  next_funding_timestamp: maybe(number),
};
/**
 * `funding_rate` and `predicted_funding_rate` are read with `amount` here but with `number` in a
 * ticker, so mind which record a value comes from before computing with it.
 */
export type PerpsInstrument = Formed<typeof instrument>;

/** A customer's position; its size is below zero for a short one. */
export const perpsPosition = {
  symbol: text,
  size: number,
  is_open: maybe((value: unknown) => (typeof value === 'boolean' ? value : undefined)),
  value: maybe(number),
  leverage: maybe(number),
  entry_price: maybe(number),
  mark_price: maybe(number),
  liquidation_price: maybe(number),
  initial_margin_requirement: maybe(number),
  maintenance_margin: maybe(number),
  order_margin: maybe(number),
  open_order_buy_cost: maybe(number),
  open_order_buy_quantity: maybe(number),
  open_order_sell_cost: maybe(number),
  open_order_sell_quantity: maybe(number),
  realised_pnl: maybe(number),
  unrealised_pnl: maybe(number),
  risk_limit: maybe(number),
  deleverage_percentile: maybe(number),
  updated_time: maybe(number),
};
/**
 * Only `symbol` and `size` are certain. A position without `is_open` hasn't been reported as
 * closed, so don't treat a missing value as false.
 */
export type PerpsPositionRow = Formed<typeof perpsPosition>;

const publicData = { method: 'get', showSnackbarOnError: false } as const;

/**
 * The address has "/perps" in front because no `baseURL` is set here, while
 * `fetchConfigBuilderPerps` sets one and its addresses start at the version. Whether the tickers
 * come as a list or by symbol, the caller gets a list.
 */
export const getPerpsTickers = () =>
  publicRequest({ ...publicData, url: '/perps/v1/public/get-tickers', answer: { tickers: perpsTickers } });

/**
 * Unlike the tickers, instruments are accepted only as a list.
 */
export const getPerpsInstruments = () =>
  publicRequest({ ...publicData, url: '/perps/v1/public/get-instruments', answer: { instruments: [instrument] } });

export type OpenOrdersFilter = { limit?: number; side?: string; symbol?: string; timeEnd?: number; timeStart?: number };

/**
 * The builder signs this under the name "private/get-open-orders", so changing the address also
 * changes what is signed.
 */
export const getPerpsOpenOrders = ({ limit, side, symbol, timeEnd, timeStart }: OpenOrdersFilter) =>
  fetchConfigBuilderPerps({
    method: 'post',
    url: '/v1/private/get-open-orders',
    params: { limit, side, symbol, t_end: timeEnd, t_start: timeStart },
    answer: { orders: maybe([perpsOrder]) },
  });

/**
 * Returns a function, so each call builds and signs a new request. Without the inner arrow both
 * would be signed once, when the module loads, for whoever is logged in at that moment.
 */
const getPositions = (url: string) => () =>
  fetchConfigBuilderPerps({ method: 'post', url, params: {}, answer: { positions: maybe([perpsPosition]) } });
export const getOpenPositions = getPositions('/v1/private/get-open-positions');
export const getPerpsPositions = getPositions('/v1/private/get-positions');

/** "ALL" for both sides, or for any status. */
type OrderHistoryFilter = OpenOrdersFilter & { status?: string };

/**
 * The records are read with the same `perpsOrder` as open orders, so a change to that form affects
 * both lists.
 */
export const getPerpsOrderHistory = ({ limit, side, status, symbol, timeEnd, timeStart }: OrderHistoryFilter) =>
  fetchConfigBuilderPerps({
    method: 'post',
    url: '/v1/private/get-order-history',
    params: { limit, side, status, symbol, t_end: timeEnd, t_start: timeStart },
    answer: { orders: maybe([perpsOrder]) },
  });

/** A fill, or a funding payment. */
const perpsTrade = {
  symbol: text,
  order_id: maybe(text),
  side: maybe(text),
  traded_price: maybe(amount),
  traded_size: maybe(amount),
  stop_price: maybe(amount),
  /** In milliseconds. */
  traded_at: number,
  /** After fees; funding has none. */
  realised_pnl: maybe(amount),
  broker_fee: maybe(amount),
  cfx_fee: maybe(amount),
  /** Above zero where the customer paid. */
  fee: maybe(amount),
  /** "Funding", or the kind of fee of a trade. */
  fee_type: maybe(text),
  trade_type: maybe(text),
};
/**
 * Fills and funding payments share this type, and only `symbol` and `traded_at` are certain. Check
 * `fee_type` before relying on an order, a side or a price.
 */
export type PerpsTrade = Formed<typeof perpsTrade>;

export type TradeHistoryFilter = {
  feeTypes?: string[];
  limit?: number;
  orderId?: string;
  symbol?: string;
  timeEnd?: number;
  timeStart?: number;
};

/**
 * The filter's names are translated one by one: a new filter has to be added to `params` too, or
 * it is silently left out.
 */
export const getPerpsTradeHistory = ({ feeTypes, limit, orderId, symbol, timeEnd, timeStart }: TradeHistoryFilter) =>
  fetchConfigBuilderPerps({
    method: 'post',
    url: '/v1/private/get-trade-history',
    params: { fee_types: feeTypes, limit, order_id: orderId, symbol, t_end: timeEnd, t_start: timeStart },
    answer: { trades: maybe([perpsTrade]) },
  });

/** In plain decimals. What is absent isn't sent. */
export type WantedPerpsOrder = {
  /**
   * Chosen by the caller, unlike `order_id`, which comes back in the answer.
   */
  clientOrderId: string;
  /** Joins an order with its take profit and stop loss. */
  linkId?: string;
  execInst?: string;
  price?: string;
  /**
   * An order has its direction here, whereas a position shows it by the sign of its `size`.
   */
  side: 'BUY' | 'SELL';
  size: string;
  stopPrice?: string;
  symbol: string;
  timeInForce?: string;
  /**
   * Nothing here matches the other fields against the type: the caller has to give `price` and
   * `stopPrice` as the type needs them.
   */
  type: 'LIMIT' | 'MARKET' | 'STOP' | 'STOP_LIMIT' | 'LIMIT_IF_TOUCHED' | 'MARKET_IF_TOUCHED';
};

/** `cum_size` is what was filled of it at once. */
const placedPerpsOrder = {
  order_id: maybe(text),
  type: maybe(text),
  status: maybe(text),
  cum_size: maybe(amount),
};
/**
 * Also the answer to closing a position. Each field of the record may be absent, so an answer
 * without a `status` or `cum_size` has to be handled.
 */
export type PlacedPerpsOrder = ProAnswer<Formed<typeof placedPerpsOrder>>;

/**
 * Each field is copied by hand to the exchange's name for it, so a field added to
 * `WantedPerpsOrder` isn't sent until it is listed here. `refusalIn` is added outside because the
 * builder's options don't include it.
 */
export const postPerpsOrder = (order: WantedPerpsOrder) => ({
  ...fetchConfigBuilderPerps({
    method: 'post',
    url: '/v1/private/place-order',
    params: {
      client_order_id: order.clientOrderId,
      client_order_link_id: order.linkId,
      exec_inst: order.execInst,
      price: order.price,
      side: order.side,
      size: order.size,
      stop_price: order.stopPrice,
      symbol: order.symbol,
      time_in_force: order.timeInForce,
      type: order.type,
    },
    answer: placedPerpsOrder,
  }),
  refusalIn: orderRefusalIn,
});

/** With a price it closes as soon as the market gets there, and without one at once. */
export const postClosePosition = ({ symbol, price }: { symbol: string; price?: string }) => ({
  ...fetchConfigBuilderPerps({
    method: 'post',
    url: '/v1/private/close-position',
    params: { order_type: price === undefined ? 'MARKET' : 'LIMIT', price, symbol },
    answer: placedPerpsOrder,
  }),
  refusalIn: orderRefusalIn,
});

/**
 * The builder spreads its options last, so this `showSnackbarOnError` overrides its default of
 * false. No `answer` is given, so the content of the answer stays untyped.
 */
const cancel = (url: string, params: Record<string, string>) => ({
  ...fetchConfigBuilderPerps({ method: 'post', url, params, showSnackbarOnError: true }),
  refusalIn: cancelRefusalIn,
});

/**
 * The parameter's name is also the name of the field that is sent, so renaming it would change the
 * request.
 */
export const postCancelPerpsOrder = (order_id: string) => cancel('/v1/private/cancel-order', { order_id });

/** All of one market. */
export const postCancelAllPerpsOrders = (symbol: string) => cancel('/v1/private/cancel-all-orders', { symbol });
