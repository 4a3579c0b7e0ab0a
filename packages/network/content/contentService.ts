import { activeEnvironmentConfig } from 'packages/config';
import { type Form, read } from '../form';
import { instance } from '../outsideClient';

/** A hung connection must not hold the next poll back for ever. */
const TIMEOUT_MS = 30_000;

type Filter = { language?: string } & Record<string, string | number | boolean | undefined>;

async function ask(collection: string, { language, ...filter }: Filter): Promise<unknown> {
  const { data } = await instance.request<unknown>({
    method: 'GET',
    baseURL: activeEnvironmentConfig.DOVRA_CONTENT_BASE_URL,
    url: `/${collection}`,
    params: { 'language.name': language?.toUpperCase(), ...filter },
    headers: { 'Cache-Control': 'no-cache', Pragma: 'no-cache' },
    timeout: TIMEOUT_MS,
  });
  return data;
}

/**
 * The entries of a collection that the exchange edits without a release of the app, such as announcements:
 *
 *     useQuery({
 *       queryKey: [RetailQueryKeys.BANNERS, language],
 *       queryFn: () => contentList('banners', { title: text, image: { url: text } }, { language, _sort: 'order:ASC' }),
 *     });
 *
 * It fails when no list comes: the log-in page of a public Wi-Fi answers in the service's place.
 */
export async function contentList<const Entry extends Form>(collection: string, entry: Entry, filter: Filter = {}) {
  return read([entry], await ask(collection, filter));
}

/** The one record of a collection that holds settings. */
export async function contentRecord<const Entry extends Form>(collection: string, entry: Entry, filter: Filter = {}) {
  return read(entry, await ask(collection, filter));
}
