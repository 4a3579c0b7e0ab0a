import { type Form, type Formed, maybe, read, text } from 'packages/network/form';
import { instance } from 'packages/network/outsideClient';

/** The academy's blog. Without the setting a build has no academy. */
export const ACADEMY_API_URL = process.env.EXPO_PUBLIC_ACADEMY_API_URL ?? '';
const TIMEOUT_MS = 30_000;
/** Holds the categories of all coins. */
const PARENT = 400;

async function ask<const Entry extends Form>(route: string, params: object, entry: Entry) {
  const { data } = await instance.get<unknown>(`${ACADEMY_API_URL}/index.php`, {
    params: { rest_route: `/wp/v2/${route}`, ...params },
    timeout: TIMEOUT_MS,
  });
  return read([entry], data);
}

/** Each language has a category of its own; the first one names them all. */
export const fetchCategories = ({ currencyGroup }: { currencyGroup: string }) =>
  ask(
    'categories',
    { parent: PARENT, slug: `token-${currencyGroup}` },
    { translations: { en: maybe(text), id: maybe(text) } },
  );

const post = {
  slug: text,
  title: { rendered: text },
  _embedded: maybe({ 'wp:featuredmedia': maybe([{ link: text }]) }),
};
export type AcademyPost = Formed<typeof post>;

export const fetchPosts = ({ categoryId }: { categoryId: string }): Promise<AcademyPost[]> =>
  ask('posts', { _embed: 'true', categories: categoryId }, post);
