import type { FetchConfig } from 'packages/network';
import type { MarketListItem } from '../list/api';

type Amount = number | string;

/** Coins that have something in common, such as games. */
export type MarketCategory = {
  id: number | string;
  name: string;
  /** In per cent. */
  average_24h_price_change: Amount;
  preview_crypto_assets?: { color: string; logo: string }[];
};

export type MarketCategoryAsset = Pick<
  MarketListItem,
  'name' | 'logo' | 'color' | 'earn' | 'listing_date' | 'is_upcoming'
> & {
  symbol: string;
  /** The `token` of its settings. */
  crypto_asset: string;
  latest_price?: Amount;
  price_24h_percentage: Amount;
  trading_volume_24h: Amount;
  market_cap: Amount;
};

export type MarketCategoryDetail = {
  name: string;
  description?: string;
  average_price_changes_24h_percentage?: Amount;
  total_gainers?: number;
  total_lossers?: number;
  crypto_assets: MarketCategoryAsset[];
};

const inLanguage = (language: string) => ({ headers: { 'Accept-Language': language } });

export const getMarketCategories = (
  language: string,
): FetchConfig<{ data: { crypto_categories: MarketCategory[] } }> => ({
  url: '/v3/transaction/market/crypto-categories',
  ...inLanguage(language),
});

export const getMarketCategoryDetail = (
  categoryId: number | string,
  language: string,
): FetchConfig<{ data: MarketCategoryDetail }> => ({
  url: `/v3/transaction/market/crypto-categories/${encodeURIComponent(categoryId)}`,
  ...inLanguage(language),
});
