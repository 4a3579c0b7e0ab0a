/*
 * Describes reads of the futures exchange as request configs and sends nothing itself: the hooks
 * in `queries.ts` hand these functions to `useFetch`. Market data is a plain GET, while what
 * belongs to a customer is a POST that `fetchConfigBuilderPerps` makes from a path and its params.
 * The row types keep the exchange's field names and leave nearly all fields optional, so readers
 * have to allow for gaps.
 */
import { fetchConfigBuilderPerps } from '../fetchConfigBuilder';
import type { ProFetchParams } from '../types';

/**
 * Convert it before calculating: as text, '10' + 1 gives '101'.
 */
type Amount = string | number;

/** What a futures market does, as the exchange names its fields. */
export type PerpsTickerRow = {
  symbol?: string;
  last_price?: Amount;
  prev_price_24h?: Amount;
  high_24h?: Amount;
  low_24h?: Amount;
  vol_24h?: Amount;
  mark_price?: Amount;
  funding_rate?: Amount;
  predicted_funding_rate?: Amount;
  open_interest?: Amount;
  last_updated_at?: number;
};

type PositionAmounts =
  | 'deleverage_percentile'
  | 'entry_price'
  | 'initial_margin_requirement'
  | 'leverage'
  | 'liquidation_price'
  | 'maintenance_margin'
  | 'mark_price'
  | 'open_order_buy_cost'
  | 'open_order_buy_quantity'
  | 'open_order_sell_cost'
  | 'open_order_sell_quantity'
  | 'order_margin'
  | 'realised_pnl'
  | 'risk_limit'
  | 'size'
  | 'unrealised_pnl'
  | 'value';
/** A customer's position, as the exchange names its fields; its size is below zero for a short one. */
export type PerpsPositionRow = { symbol: string; is_open?: boolean; updated_time?: number } & {
  [Name in PositionAmounts]?: Amount;
};

/**
 * `send` spreads the request over its own `showSnackbarOnError: true`, so there this false wins.
 */
const publicData = { method: 'get', showSnackbarOnError: false } as const;

/**
 * Rows come as a list or as a record; `useQueryPerpsTickers` reads both with `Object.values`.
 */
export const getPerpsTickers = (): ProFetchParams<{
  tickers?: PerpsTickerRow[] | Record<string, PerpsTickerRow>;
}> => ({ ...publicData, url: '/perps/v1/public/get-tickers' });

export const getPerpsInstruments = <Instrument>(): ProFetchParams<{ instruments?: Instrument[] }> => ({
  ...publicData,
  url: '/perps/v1/public/get-instruments',
});

export type OpenOrdersFilter = { limit?: number; side?: string; symbol?: string; timeEnd?: number; timeStart?: number };

/**
 * A filter that is left out stays undefined, and `JSON.stringify` drops such a field from the
 * text.
 */
export const getPerpsOpenOrders = <Order>({ limit, side, symbol, timeEnd, timeStart }: OpenOrdersFilter) =>
  fetchConfigBuilderPerps<{ orders?: Order[] }>({
    method: 'post',
    url: '/v1/private/get-open-orders',
    params: { limit, side, symbol, t_end: timeEnd, t_start: timeStart },
  });

const getPositions = (url: string) => () =>
  fetchConfigBuilderPerps<{ positions?: PerpsPositionRow[] }>({ method: 'post', url, params: {} });
export const getOpenPositions = getPositions('/v1/private/get-open-positions');
export const getPerpsPositions = getPositions('/v1/private/get-positions');
