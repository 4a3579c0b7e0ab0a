import { type FetchConfig, onceBy, type Polled } from 'packages/network';

/** A coin as lists of markets tell of it. What is missing is not known, or not there yet. */
export type MarketListItem = {
  /** "BTC": what everything else is joined by. */
  currency_group: string;
  currency_symbol: string;
  name: string;
  /** Address of an SVG drawing, and the colour that goes into it. */
  logo?: string;
  color?: string;
  /** Rupiah for one unit. */
  latest_price?: number;
  /** Changes in per cent since then. */
  day: number;
  week: number;
  month: number;
  year: number;
  is_market_visible: boolean;
  is_trading_enabled: boolean;
  /** Announced, and not traded before `listing_date`. */
  is_upcoming: boolean;
  listing_date?: string;
  earn?: { interest_percentage?: number | string };
};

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

type Markets = { markets?: MarketListItem[] } & Pick<Polled<unknown>, 'refresh_rate_seconds'>;

export const getMarketList = (params: {
  /** Codes, parted by commas; empty for all. */
  crypto_assets?: string;
  /** The same for categories. */
  category_ids?: string;
  name?: string;
  sort: MarketSorting;
  limit?: number;
  stake_level: number;
}): FetchConfig<{ data: Markets }> => ({
  url: '/v3/transaction/market/list',
  params: { ...params, is_allow_upcoming: true },
});

const once = onceBy(({ currency_group }: MarketListItem) => currency_group);

export const visibleOnes = ({ list }: Polled<MarketListItem>) =>
  once([list]).filter(({ currency_group, is_market_visible }) => is_market_visible && currency_group !== 'IDR');
