import { useQuery } from '@tanstack/react-query';
import { ACADEMY_API_URL } from 'modules/market/academy/public';
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys } from 'packages/network';
import { type Form, type Formed, toForm } from 'packages/network/content/form';
import { instance } from 'packages/network/outsideClient';

const size = { source_url: 'text' } as const;
const post = {
  id: 'number',
  slug: 'text',
  title: { rendered: 'text' },
  content: { rendered: 'text' },
  categories: ['number'],
  acf: { youtube_url: 'text' },
  better_featured_image: { media_details: { sizes: { medium_large: size, medium: size } } },
} as const;
export type AcademyArticle = NonNullable<Formed<typeof post>>;

const category = { id: 'number', name: 'text', slug: 'text' } as const;

async function ask<const Entry extends Form>(entry: Entry, params: object) {
  const { data } = await instance.get<unknown>(`${ACADEMY_API_URL}/wp-json`, { params, timeout: 30_000 });
  if (!Array.isArray(data)) throw new Error('The academy sent no list');
  return toForm([entry], data) as NonNullable<Formed<Entry>>[];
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
    queryFn: () => ask(category, { parent: 0, rest_route: '/wp/v2/categories' }),
    enabled: ACADEMY_API_URL !== '',
    select: (categories) => categories.filter(({ slug = '' }) => !picked.includes(slug)),
  });
