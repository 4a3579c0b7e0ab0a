import { onceBy, type Polled, request } from 'packages/network';
import { amount, counted, type Formed, flag, maybe, number, text } from 'packages/network/form';

/** A coin as lists of markets tell of it. What is missing is not known, or not there yet. */
export const marketListItem = {
  /** "BTC": what everything else is joined by. */
  currency_group: text,
  currency_symbol: text,
  name: text,
  /** Address of an SVG drawing, and the colour that goes into it. */
  logo: maybe(text),
  color: maybe(text),
  /** Rupiah for one unit. */
  latest_price: maybe(number),
  /** Changes in per cent since then. */
  day: maybe(number),
  week: maybe(number),
  month: maybe(number),
  year: maybe(number),
  is_market_visible: flag,
  is_trading_enabled: flag,
  /** Announced, and not traded before `listing_date`. */
  is_upcoming: flag,
  listing_date: maybe(text),
  earn: maybe({ interest_percentage: maybe(amount) }),
};
export type MarketListItem = Formed<typeof marketListItem>;

/** The orders in which the exchange gives its markets. */
export const MarketSortingField = {
  DEFAULT: '',
  MARKET_CAP_BIGGEST: 'market-cap-biggest',
  MARKET_CAP_SMALLEST: 'market-cap-smallest',
  PERCENTAGE_24H_CHANGE_BIGGEST_GAINER: 'percentage-24h-change-biggest-gainer',
  PERCENTAGE_24H_CHANGE_BIGGEST_LOSER: 'percentage-24h-change-biggest-loser',
  PRICE_HIGHEST: 'price-highest',
  PRICE_LOWEST: 'price-lowest',
  TOP_MOVERS: 'percentage-24h-change-biggest-mover',
  TRADING_VOLUME_HIGHEST: 'trading-volume-highest',
  TRADING_VOLUME_LOWEST: 'trading-volume-lowest',
} as const;
export type MarketSorting = (typeof MarketSortingField)[keyof typeof MarketSortingField];

export const getMarketList = (params: {
  /** Codes, parted by commas; empty for all. */
  crypto_assets?: string;
  /** The same for categories. */
  category_ids?: string;
  name?: string;
  sort: MarketSorting;
  limit?: number;
  stake_level: number;
}) =>
  request({
    url: '/v3/transaction/market/list',
    params: { ...params, is_allow_upcoming: true },
    answer: { data: { markets: counted(marketListItem), refresh_rate_seconds: maybe(number) } },
  });

const once = onceBy(({ currency_group }: MarketListItem) => currency_group);

export const visibleOnes = ({ list }: Polled<MarketListItem>) =>
  once([list]).filter(({ currency_group, is_market_visible }) => is_market_visible && currency_group !== 'IDR');
