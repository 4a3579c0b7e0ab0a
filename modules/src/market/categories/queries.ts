import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { getMarketCategories, getMarketCategoryDetail } from './api';

const { MARKET_CATEGORIES_QUERY_KEY, MARKET_CATEGORY_DETAIL_QUERY_KEY } = RetailQueryKeys;

export function useQueryMarketCategories() {
  const fetch = useFetch(getMarketCategories);
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: [MARKET_CATEGORIES_QUERY_KEY, language],
    queryFn: async () => {
      const { crypto_categories } = (await fetch(language)).data.data;
      if (!Array.isArray(crypto_categories)) throw new Error('No list of categories');
      return crypto_categories;
    },
  });
}

export function useQueryMarketCategoryDetail(categoryId: number | string) {
  const fetch = useFetch(getMarketCategoryDetail);
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: [MARKET_CATEGORY_DETAIL_QUERY_KEY, categoryId, language],
    queryFn: async () => {
      const category = (await fetch(categoryId, language)).data.data;
      if (!Array.isArray(category.crypto_assets)) throw new Error('No list of coins');
      return category;
    },
  });
}
