import { appendPrefixHttps, isUrlValid } from '../addresses';

type Site = { url: string; title?: string; faviconUrl?: string };

/** The sites that a typed text may mean: favourites that have it in their name or address, and itself if it is one. */
export function findRows(typed: string, favourites: Site[]): (Site & { title: string })[] {
  if (!typed) return [];
  const word = typed.trim().toLowerCase();
  const found = favourites.filter(({ title = '', url }) => `${title}\n${url}`.toLowerCase().includes(word));
  const own = isUrlValid(appendPrefixHttps(typed)) ? [{ url: typed, title: typed }] : [];
  return [...found, ...own].map((site) => ({ ...site, title: site.title ?? '' }));
}
