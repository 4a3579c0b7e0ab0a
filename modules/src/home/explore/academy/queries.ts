/*
 * Asks the academy's WordPress interface for articles and categories. Both hooks go through `ask`,
 * which reads the answer by a form, and the article's type is derived from that same form. Neither
 * query runs without an API address.
 */
import { useQuery } from '@tanstack/react-query';
import { ACADEMY_API_URL } from 'modules/market/academy/public';
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys } from 'packages/network';
import { type Form, type Formed, maybe, number, read, text } from 'packages/network/form';
import { instance } from 'packages/network/outsideClient';

const size = maybe({ source_url: text });
/**
 * AcademyArticle follows from this form, so a field that a component wants to use has to be added
 * here first.
 */
const post = {
  id: number,
  slug: text,
  title: { rendered: text },
  content: maybe({ rendered: text }),
  categories: maybe([number]),
  acf: maybe({ youtube_url: maybe(text) }),
  better_featured_image: maybe({ media_details: { sizes: { medium_large: size, medium: size } } }),
};
export type AcademyArticle = Formed<typeof post>;

const category = { id: number, name: text, slug: text };

/**
 * The path is the same for each request; `rest_route` in the parameters names the collection.
 * Wrapping the entry in an array reads the answer as a list of such entries.
 */
async function ask<const Entry extends Form>(entry: Entry, params: object) {
  const { data } = await instance.get<unknown>(`${ACADEMY_API_URL}/wp-json`, { params, timeout: 30_000 });
  return read([entry], data);
}

/** The academy's newest articles. */
export function useQueryAcademyArticles() {
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: [RetailQueryKeys.EXPLORE_ACADEMY_ARTICLES_QUERY_KEY, language],
    queryFn: () => ask(post, { _embed: true, lang: language, rest_route: '/wp/v2/posts' }),
    enabled: ACADEMY_API_URL !== '',
  });
}

/** What the editors pick is no subject. */
const picked = ['featured-articles', 'artikel-pilihan'];

export const useQueryAcademyCategories = () =>
  useQuery({
    queryKey: [RetailQueryKeys.EXPLORE_ACADEMY_CATEGORIES],
    // A parent of 0 asks for top-level categories only, so an article's subcategories find no
    // match in this list.
    queryFn: () => ask(category, { parent: 0, rest_route: '/wp/v2/categories' }),
    enabled: ACADEMY_API_URL !== '',
    // Works on the cached answer without changing it, so the cache keeps the full list while
    // components get it without the editors' picks.
    select: (categories) => categories.filter(({ slug }) => !picked.includes(slug)),
  });
