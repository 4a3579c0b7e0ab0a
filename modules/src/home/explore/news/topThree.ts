import type { NewsArticle } from 'modules/market/news/public';

/** What leads the page: our own articles first, then those of others. */
export function topThree(articles: NewsArticle[]): NewsArticle[] {
  const isOurs = ({ publisher }: NewsArticle) => publisher?.name.includes('Dovra') ?? false;
  const ours = articles.filter(isOurs);
  return [...ours, ...articles.filter((article) => !isOurs(article))].slice(0, 3);
}
