import { RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { type ArticleLabel, getArticleLabels, getArticles } from './api';

export function useQueryArticleLabels({ currencyGroup }: { currencyGroup?: string } = {}) {
  const fetch = useFetch(getArticleLabels);
  return useQuery({
    queryKey: [RetailQueryKeys.EXPLORE_ARTICLE_LABELS_QUERY_KEY, currencyGroup],
    queryFn: async () => {
      const { labels } = (await fetch(currencyGroup)).data.payload;
      if (!Array.isArray(labels)) throw new Error('No list of feeds');
      return labels;
    },
  });
}

/** The latest articles of a feed. */
export function useQueryLatestArticles(feed: ArticleLabel, limit: number) {
  const fetch = useFetch(getArticles);
  return useQuery({
    queryKey: [RetailQueryKeys.EXPLORE_ARTICLE_QUERY_KEY, 'latest', feed.id, limit],
    queryFn: async () => {
      const { articles = [] } = (await fetch({ feed_id: feed.id, limit, page: 1 })).data.payload;
      if (!Array.isArray(articles)) throw new Error('No list of articles');
      return articles;
    },
  });
}
