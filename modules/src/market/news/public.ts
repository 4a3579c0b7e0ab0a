// Apart from the feature's other public parts: lists of articles must not load with them at start-up.
export type { NewsArticle } from './api';
export { ArticleCardItem, ArticleCardItemHeadline } from './articleCards';
export { useQueryArticleLabels, useQueryArticles } from './queries';
export { LatestNews, TokenNewsList } from './TokenNewsList';
