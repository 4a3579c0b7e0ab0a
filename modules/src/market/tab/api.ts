import type { FetchConfig } from 'packages/network';

export type MarketFilter = { id: number | string; name: string };

const inLanguage = (language: string) => ({ headers: { 'Accept-Language': language } });

/** The categories that markets can be filtered by. */
export const getAvailableFilters = (language: string): FetchConfig<{ data: { categories: MarketFilter[] } }> => ({
  url: '/v3/transaction/market/available-filters',
  ...inLanguage(language),
});

/** How many markets there are in any of these categories. */
export const getMarketSummaries = (category_ids: string): FetchConfig<{ data: { market_count: number } }> => ({
  url: '/v3/transaction/market/summaries',
  params: { category_ids },
  showSnackbarOnError: false,
});

export const checkNewCryptoAssets = (
  language: string,
): FetchConfig<{ data: { is_contain_new_crypto_asset: boolean; crypto_category_id: number | string } }> => ({
  url: '/v3/transaction/market/check-new-crypto-assets',
  ...inLanguage(language),
  showSnackbarOnError: false,
});
