/*
 * Finds a coin's academy posts in two dependent requests: the first yields the category for the
 * current language, the second the posts in it. Without a category the second never starts and its
 * data stays undefined.
 */
import { useQuery } from '@tanstack/react-query';
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys } from 'packages/network';
import { ACADEMY_API_URL, fetchCategories, fetchPosts } from './api';

const { TRADING_MARKET_ACADEMY_CATEGORIES_QUERY_KEY, TRADING_MARKET_ACADEMY_POSTS_QUERY_KEY } = RetailQueryKeys;

/** The coin's category in the customer's language, if the academy has one. */
function useQueryMarketAcademyCategoryId({ currencyGroup }: { currencyGroup: string }) {
  const { i18n } = useTranslation();
  const { data } = useQuery({
    queryKey: [TRADING_MARKET_ACADEMY_CATEGORIES_QUERY_KEY, currencyGroup],
    queryFn: () => fetchCategories({ currencyGroup }),
    enabled: ACADEMY_API_URL !== '',
  });
  // The cached answer holds all translations, so a change of language picks another id without
  // asking again.
  return data?.[0]?.translations[i18n.language];
}

/** What the academy has written about a coin. */
export function useQueryMarketAcademyPosts({ currencyGroup }: { currencyGroup: string }) {
  const categoryId = useQueryMarketAcademyCategoryId({ currencyGroup });
  return useQuery({
    queryKey: [TRADING_MARKET_ACADEMY_POSTS_QUERY_KEY, categoryId],
    // The assertion holds because `enabled` keeps the query from running without an id.
    queryFn: () => fetchPosts({ categoryId: categoryId! }),
    enabled: categoryId !== undefined,
  });
}
