import { RetailQueryKeys, readPages, useFetch, useInfiniteQuery, useQuery } from 'packages/network';
import { getArticleLabels, getArticles, type NewsArticle } from './api';

export function useQueryArticleLabels({ currencyGroup }: { currencyGroup?: string } = {}) {
  const fetch = useFetch(getArticleLabels);
  return useQuery({
    queryKey: [RetailQueryKeys.EXPLORE_ARTICLE_LABELS_QUERY_KEY, currencyGroup],
    queryFn: async () => (await fetch(currencyGroup)).data.payload.labels,
  });
}

const pages = readPages(({ id }: NewsArticle) => id);

type Feed = {
  /** The newest articles of all feeds without it. */
  feedId?: number | string;
  limit?: number;
};

/** The articles of a feed, newest first, as one list that grows with each `fetchNextPage`. */
export function useQueryArticles({ feedId, limit = 10 }: Feed) {
  const fetch = useFetch(getArticles);
  return useInfiniteQuery({
    queryKey: [RetailQueryKeys.EXPLORE_ARTICLE_QUERY_KEY, { feedId, limit }],
    queryFn: async ({ pageParam: page }) => (await fetch({ feed_id: feedId, limit, page })).data.payload.articles,
    ...pages,
  });
}
