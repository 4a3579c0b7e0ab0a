import type { FetchConfig } from 'packages/network';

/** A feed of news that the exchange gathers from others. */
export type ArticleLabel = { id: number | string; name: string };

export type NewsArticle = {
  id: number | string;
  title: string;
  url: string;
  image?: string;
  /** In seconds. */
  updated_at: number;
  publisher: { name: string; icon_url?: string };
};

/** The feeds about one coin, or all of them. */
export const getArticleLabels = (currencyGroup?: string): FetchConfig<{ payload: { labels: ArticleLabel[] } }> => ({
  url: ['/v1/rss/labels', currencyGroup?.toLowerCase()].filter(Boolean).join('/'),
  showSnackbarOnError: false,
});

export const getArticles = (params: {
  feed_id?: number | string;
  limit: number;
  page: number;
}): FetchConfig<{ payload: { articles?: NewsArticle[] } }> => ({
  url: '/v1/rss/articles',
  params,
  showSnackbarOnError: false,
});
