/*
 * Builds the requests for the filter categories, the count of markets and the check for new coins,
 * each with the form that its answer is expected to have. The last two show no snackbar on errors,
 * because the screen does without them: the apply button drops its number and the floating button
 * stays away.
 */
import { request } from 'packages/network';
import { flag, maybe, number, text } from 'packages/network/form';
import { inLanguage } from '../inLanguage';

const marketFilter = { id: text, name: text };
/** The categories that markets can be filtered by. */
export const getAvailableFilters = (language: string) =>
  request({
    url: '/v3/transaction/market/available-filters',
    ...inLanguage(language),
    answer: { data: { categories: [marketFilter] } },
  });

/** How many markets there are in any of these categories. */
export const getMarketSummaries = (category_ids: string) =>
  request({
    url: '/v3/transaction/market/summaries',
    params: { category_ids },
    showSnackbarOnError: false,
    answer: { data: { market_count: number } },
  });

/**
 * The id may be missing from the answer, so callers have to check it along with the flag.
 */
export const checkNewCryptoAssets = (language: string) =>
  request({
    url: '/v3/transaction/market/check-new-crypto-assets',
    ...inLanguage(language),
    showSnackbarOnError: false,
    answer: { data: { is_contain_new_crypto_asset: flag, crypto_category_id: maybe(text) } },
  });
