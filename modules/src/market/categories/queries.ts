/*
 * Hooks that wrap the two category requests in queries and hand out the payload without its
 * envelope. The language is part of both keys, so a change of language asks again instead of
 * showing texts in the former one.
 */
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { getMarketCategories, getMarketCategoryDetail } from './api';

const { MARKET_CATEGORIES_QUERY_KEY, MARKET_CATEGORY_DETAIL_QUERY_KEY } = RetailQueryKeys;

export function useQueryMarketCategories() {
  const fetch = useFetch(getMarketCategories);
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: [MARKET_CATEGORIES_QUERY_KEY, language],
    queryFn: async () => (await fetch(language)).data.data.crypto_categories,
  });
}

export function useQueryMarketCategoryDetail(categoryId: number | string) {
  const fetch = useFetch(getMarketCategoryDetail);
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: [MARKET_CATEGORY_DETAIL_QUERY_KEY, categoryId, language],
    // The first `data` is the body of the answer, the second the field inside it.
    queryFn: async () => (await fetch(categoryId, language)).data.data,
  });
}
