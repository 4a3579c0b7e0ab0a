import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys, useQuery } from 'packages/network';
import { contentList } from 'packages/network/content/contentService';
import type { Formed } from 'packages/network/content/form';

const product = {
  name: 'text',
  deeplink_url: 'text',
  icon: { url: 'text' },
  is_new: 'flag',
  badge_enabled: 'flag',
  badge_text: 'text',
  badge_bg_color: 'text',
  badge_bg_color_dark: 'text',
  badge_text_color: 'text',
  badge_text_color_dark: 'text',
  min_version: 'text',
} as const;

export type HomeFeatureItem = NonNullable<Formed<typeof product>>;

/** The ways into the exchange's products, which it edits without a release of the app. */
export function useQueryHomeFeatures() {
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: [RetailQueryKeys.HOME_HOME_FEATURES_QUERY_KEY, language],
    queryFn: () => contentList('home-features', product, { language, _sort: 'order:ASC', min_version_null: '0' }),
    meta: { persist: true },
  });
}
