/*
 * Fetches the posts of one academy category, chosen by language, and keeps them for a day. Both
 * exported hooks go through usePosts and differ in their query key and category table.
 */
import { useQuery } from '@tanstack/react-query';
import { ACADEMY_API_URL, fetchPosts } from 'modules/market/academy/public';
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys } from 'packages/network';

const DAY_MS = 86_400_000;

/** The blog's categories by language. */
const learning = { en: 48, id: 84 };
const chosen = { en: 111, id: 113 };

function usePosts(queryKey: string, categories: typeof learning) {
  const { language } = useTranslation().i18n;
  // Part of the query key, so a change of language gets its own cache entry: for `learning`, en
  // gives '48' and id gives '84'.
  const categoryId = String(categories[language]);
  return useQuery({
    queryKey: [queryKey, categoryId],
    queryFn: () => fetchPosts({ categoryId }),
    enabled: ACADEMY_API_URL !== '',
    staleTime: DAY_MS,
    gcTime: DAY_MS,
  });
}

/** What a newcomer can read. */
export const useQueryAcademyPosts = () => usePosts(RetailQueryKeys.HOME_ACADEMY_POSTS_QUERY_KEY, learning);

/** What the editors have picked. */
export const useQueryFeaturedAcademyPosts = () =>
  usePosts(RetailQueryKeys.HOME_FEATURE_ACADEMY_POSTS_QUERY_KEY, chosen);
