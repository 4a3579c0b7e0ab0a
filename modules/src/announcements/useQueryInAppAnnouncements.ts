/*
 * Fetches active announcements in the customer's language from one of two content collections,
 * picked by isWeb3, and asks for them in ascending order.
 */
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys, useQuery } from 'packages/network';
import { contentList } from 'packages/network/content/contentService';
import { maybe, text } from 'packages/network/form';

const announcement = {
  id: text,
  title: maybe(text),
  content: maybe(text),
  url: maybe(text),
  type: maybe({ name: text }),
  page: maybe([{ name: text }]),
  page_specifics: maybe([{ name: text }]),
};

/** What the exchange has to say on its pages right now. */
export function useQueryInAppAnnouncements(isWeb3: boolean) {
  const { language } = useTranslation().i18n;
  // Both isWeb3 and language change the request, so both belong in the key; without them one
  // wallet or language would get the other's cached list.
  return useQuery({
    queryKey: [RetailQueryKeys.HOME_IN_APP_ANNOUNCEMENTS_QUERY_KEY, isWeb3, language],
    queryFn: () =>
      contentList(isWeb3 ? 'app-announcement-web-3-wallets' : 'app-announcement-v-2-s', announcement, {
        language,
        active: true,
        _sort: 'order:ASC',
      }),
  });
}
