/*
 * Fetches the help entries and their pictures from a WordPress REST address and reads the answers
 * against declared shapes. The entries take two requests in a row, the category and then what
 * belongs to it, while a picture is a request of its own. Both queries stay fresh for a day and
 * are switched off without an address.
 */
import { useQuery as useLoneQuery } from '@tanstack/react-query';
import { RetailQueryKeys, useQuery } from 'packages/network';
import { type Formed, maybe, number, orNull, read, text } from 'packages/network/form';
import { instance } from 'packages/network/outsideClient';

/** The help blog. Without the setting a build has no short answers. */
const HELP_API_URL = process.env.EXPO_PUBLIC_HELP_API_URL ?? '';
/**
 * 24 × 60 × 60 × 1000 milliseconds.
 */
const DAY_MS = 86_400_000;
const kept = { staleTime: DAY_MS, enabled: HELP_API_URL !== '' };

const entry = {
  slug: text,
  featured_media: maybe(number),
  english_short_title: maybe(text),
  bahasa_short_title: maybe(text),
};
export type FAQEntry = Formed<typeof entry>;

const ask = async (path: string, params?: object) =>
  (await instance.get<unknown>(`${HELP_API_URL}/wp-json/wp/v2${path}`, { params, timeout: 30_000 })).data;

/** Help for newcomers; nothing where the blog has no such category. */
async function fetchFAQ(): Promise<FAQEntry[]> {
  // The second request filters by the category's number, so that is looked up by its slug first.
  // Without a match the result is an empty list and not an error, and the home then leaves the
  // section out.
  const categories = read([{ id: number, slug: text }], await ask('/faqs_category'));
  const first = categories.find(({ slug }) => slug === 'get-started');
  return first ? read([entry], await ask('/faq', { faqs_category: first.id })) : [];
}

export const useQueryFAQ = () =>
  useQuery({
    ...kept,
    queryKey: [RetailQueryKeys.HELP_ARTICLE_QUERY_KEY],
    queryFn: fetchFAQ,
    meta: { persist: [entry] },
  });

/** Where an entry's picture is; null for one without. */
export const useQueryFAQMedia = (id: number | undefined) =>
  useLoneQuery({
    ...kept,
    queryKey: [RetailQueryKeys.FAQ_MEDIA_QUERY_KEY, id],
    // Ends in null because TanStack Query takes undefined from a query function as a failure.
    queryFn: async () => read({ guid: maybe({ rendered: text }) }, await ask(`/media/${id}`)).guid?.rendered ?? null,
    enabled: kept.enabled && Boolean(id),
    meta: { persist: orNull(text) },
  });
