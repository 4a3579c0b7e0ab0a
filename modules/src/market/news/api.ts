import { request } from 'packages/network';
import { type Formed, maybe, number, text } from 'packages/network/form';

/** A feed of news that the exchange gathers from others. */
const articleLabel = { id: text, name: text };
export type ArticleLabel = Formed<typeof articleLabel>;

const newsArticle = {
  id: text,
  title: text,
  url: text,
  image: maybe(text),
  /** In seconds. */
  updated_at: number,
  publisher: maybe({ name: text, icon_url: maybe(text) }),
};
export type NewsArticle = Formed<typeof newsArticle>;

/** The feeds about one coin, or all of them. */
export const getArticleLabels = (currencyGroup?: string) =>
  request({
    url: ['/v1/rss/labels', currencyGroup?.toLowerCase()].filter(Boolean).join('/'),
    showSnackbarOnError: false,
    answer: { payload: { labels: [articleLabel] } },
  });

export const getArticles = (params: { feed_id?: number | string; limit: number; page: number }) =>
  request({
    url: '/v1/rss/articles',
    params,
    showSnackbarOnError: false,
    answer: { payload: { articles: maybe([newsArticle]) } },
  });
