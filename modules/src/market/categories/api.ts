/*
 * Describes the answers about coin categories and asks for them: one request lists the categories,
 * the other fetches a single one with its coins. Each shape does double duty, given to `request`
 * as the form of the answer and turned into a type by `Formed`, so a field is changed in one
 * place.
 */
import { request } from 'packages/network';
import { amount, type Formed, maybe, number, text } from 'packages/network/form';
import { inLanguage } from '../inLanguage';
import { marketListItem } from '../list/api';

/** Coins that have something in common, such as games. */
const marketCategory = {
  id: text,
  name: text,
  /** In per cent. */
  average_24h_price_change: amount,
  preview_crypto_assets: maybe([{ color: text, logo: text }]),
};
export type MarketCategory = Formed<typeof marketCategory>;

/**
 * The market list's own forms are reused for these fields, so a change there reaches the coins of
 * a category too.
 */
const { name, logo, color, earn, listing_date, is_upcoming } = marketListItem;
const marketCategoryAsset = {
  name,
  logo,
  color,
  earn,
  listing_date,
  is_upcoming,
  symbol: text,
  /** The `token` of its settings. */
  crypto_asset: text,
  latest_price: maybe(amount),
  price_24h_percentage: amount,
  trading_volume_24h: amount,
  market_cap: amount,
};
export type MarketCategoryAsset = Formed<typeof marketCategoryAsset>;

const marketCategoryDetail = {
  name: text,
  description: maybe(text),
  average_price_changes_24h_percentage: maybe(amount),
  total_gainers: maybe(number),
  total_lossers: maybe(number),
  crypto_assets: [marketCategoryAsset],
};
export type MarketCategoryDetail = Formed<typeof marketCategoryDetail>;

export const getMarketCategories = (language: string) =>
  request({
    url: '/v3/transaction/market/crypto-categories',
    ...inLanguage(language),
    answer: { data: { crypto_categories: [marketCategory] } },
  });

/**
 * The id becomes part of the path and is encoded for that: `a/b` goes out as `a%2Fb` and stays one
 * segment.
 */
export const getMarketCategoryDetail = (categoryId: number | string, language: string) =>
  request({
    url: `/v3/transaction/market/crypto-categories/${encodeURIComponent(categoryId)}`,
    ...inLanguage(language),
    answer: { data: marketCategoryDetail },
  });
