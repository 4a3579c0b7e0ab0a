/*
 * Loads the exchange's banners in their set order and lays them out as a row of cards. The row
 * tells through `setSeen` which card is in front, and that index picks the host whose view is
 * logged after a second. A press logs the host as well and then hands the banner's address to the
 * caller, which does the opening.
 */
import { useBannerSize } from 'modules/announcements/public';
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys, useQuery } from 'packages/network';
import { contentList } from 'packages/network/content/contentService';
import { type Formed, maybe, text } from 'packages/network/form';
import { Box, Image, TouchableOpacity } from 'packages/tessel-ui';
import { CardRow } from 'packages/tessel-ui/cardRow/CardRow';
import { useTracking } from 'packages/tracking';
import { useEffect, useEffectEvent, useState } from 'react';
import { appendPrefixHttps, getUrlHost } from '../addresses';
import {
  K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_CLICK_ADS_BANNER,
  K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_VIEW_ADS_BANNER,
} from '../events';

/**
 * Link and image may be missing: a banner without a link can't be pressed, and one without an
 * image keeps its place as an empty box.
 */
const banner = { id: text, link: maybe(text), image: maybe({ url: text }) };
type Banner = Formed<typeof banner>;

/** A glance is no view. */
const VIEW_MS = 1000;

const hostOf = ({ link = '' }: Banner) => getUrlHost(appendPrefixHttps(link)) ?? '';

/** What the exchange shows above the favourites. Nothing stands there without it. */
export function Banners({ onItemPress }: { onItemPress: (address: string) => void }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const size = useBannerSize();
  const [seen, setSeen] = useState(0);
  const { data } = useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_BROWSER_AD_BANNERS_QUERY_KEY],
    queryFn: () => contentList('web-3-browser-ad-banners', banner, { _sort: 'order:ASC' }),
    meta: { persist: [banner] },
  });

  // Undefined only while no banner stands at this index, as before the data arrives. A link
  // without a host gives an empty text, which is still reported.
  const host = data?.[seen] && hostOf(data[seen]);
  const report = useEffectEvent((url: string) =>
    logEvent(K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_VIEW_ADS_BANNER, { url }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: each banner has a view of its own
  useEffect(() => {
    if (host === undefined) return;
    const timer = setTimeout(() => report(host), VIEW_MS);
    // Moving on within the second calls the view off: a banner in front for 400 ms is not
    // reported, and the next one starts a second of its own.
    return () => clearTimeout(timer);
  }, [host, seen]);

  if (!data?.length) return null;
  return (
    <Box pb="xl">
      <CardRow
        data={data}
        keyExtractor={({ id }) => id}
        cardWidth={size.width}
        gap={16}
        onIndexChange={setSeen}
        renderItem={(banner, index) => (
          <TouchableOpacity
            borderRadius="xs"
            overflow="hidden"
            bg="canvasSecondary"
            disabled={!banner.link}
            onPress={() => {
              logEvent(K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_CLICK_ADS_BANNER, { url: hostOf(banner) });
              // The assertion rests on `disabled` above, which keeps presses from a banner without
              // a link.
              onItemPress(appendPrefixHttps(banner.link!));
            }}
            accessibilityLabel={t('home.campaign.label', { place: `${index + 1}/${data.length}` })}
            testID={`btn-banner-${index}`}
          >
            {banner.image ? <Image source={banner.image.url} {...size} contentFit="cover" /> : <Box {...size} />}
          </TouchableOpacity>
        )}
      />
    </Box>
  );
}
