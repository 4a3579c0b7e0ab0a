/*
 * Asks the content service for the products on the home, in the chosen language and in the order
 * set there. The shape below describes an entry for the request, for the persisted answer and for
 * the type.
 */
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys, useQuery } from 'packages/network';
import { contentList } from 'packages/network/content/contentService';
import { type Formed, flag, maybe, text } from 'packages/network/form';

const product = {
  name: text,
  deeplink_url: maybe(text),
  icon: maybe({ url: text }),
  is_new: flag,
  badge_enabled: flag,
  badge_text: maybe(text),
  badge_bg_color: maybe(text),
  badge_bg_color_dark: maybe(text),
  badge_text_color: maybe(text),
  badge_text_color_dark: maybe(text),
  min_version: maybe(text),
};

/**
 * Derived from the shape, so a field added there is known to the type as well.
 */
export type HomeFeatureItem = Formed<typeof product>;

/** The ways into the exchange's products, which it edits without a release of the app. */
export function useQueryHomeFeatures() {
  // Part of the key as well as of the request, so a change of language asks for a new list instead
  // of showing the old names.
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: [RetailQueryKeys.HOME_HOME_FEATURES_QUERY_KEY, language],
    queryFn: () => contentList('home-features', product, { language, _sort: 'order:ASC', min_version_null: '0' }),
    meta: { persist: [product] },
  });
}
