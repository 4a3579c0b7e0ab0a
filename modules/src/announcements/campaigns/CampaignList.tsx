/*
 * Shows campaign banners in a row and, where asked, reports views and presses to the messaging
 * service. CardsWithDots passes the index of the card in view to setSeen; that state picks the
 * campaign, and an effect reports it. A press is reported through the item's onOpen instead.
 * Banner and placeholder take their size from the same hook, so the page doesn't jump when the
 * data arrives.
 */
import { CardsWithDots } from 'modules/shared/cards/CardsWithDots';
import { DarkmodeSupportFade, PlaceholderLine } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { useNavigateByLink } from 'packages/navigation/links';
import { messaging } from 'packages/platform/messaging';
import { Box, Image, TouchableOpacity } from 'packages/tessel-ui';
import { useEffect, useRef, useState } from 'react';
import { useBannerSize } from './useBannerSize';

/** A picture that leads somewhere. */
export type Campaign = { id: string; image?: string; url?: string; viewed?: boolean };

/** Tells the messaging service once of each banner that came into view, unless it knows already. */
function useReportViews(data: Campaign[], isReported: boolean) {
  // Starts at 0, so the first banner is reported without any scrolling.
  const [seen, setSeen] = useState(0);
  // A ref, because noting an id need not draw anything again. The set lasts as long as the list is
  // mounted.
  const reported = useRef(new Set<string>());
  const campaign = data[seen];
  useEffect(() => {
    // The effect runs again when a new answer brings new objects for the same banners; the set
    // then stops a second report. An empty list, or an index past the end of a shorter one, gives
    // no campaign and reports nothing.
    if (!isReported || !campaign || campaign.viewed || reported.current.has(campaign.id)) return;
    reported.current.add(campaign.id);
    void messaging.logContentCardImpression(campaign.id);
  }, [isReported, campaign]);
  return setSeen;
}

type Props = {
  data: Campaign[];
  /** Whether the messaging service hears which ones are seen and pressed. */
  isReported?: boolean;
};

/** Banners side by side, with dots that tell which one is in view. */
export function CampaignList({ data, isReported = false }: Props) {
  const { width } = useBannerSize();
  const setSeen = useReportViews(data, isReported);
  return (
    <CardsWithDots
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={(campaign, index) => (
        <CampaignItem
          campaign={campaign}
          place={`${index + 1}/${data.length}`}
          onOpen={() => isReported && void messaging.logContentCardClicked(campaign.id)}
        />
      )}
      onIndexChange={setSeen}
      cardWidth={width}
      gap={16}
    />
  );
}

type ItemProps = { campaign: Campaign; place: string; onOpen: () => void };

function CampaignItem({ campaign: { image, url }, place, onOpen }: ItemProps) {
  const { t } = useTranslation();
  const size = useBannerSize();
  const navigateByLink = useNavigateByLink();
  return (
    <TouchableOpacity
      borderRadius="s"
      overflow="hidden"
      bg="canvasSecondary"
      disabled={!url}
      onPress={() => {
        // The press is disabled without a url, so the assertion holds here.
        navigateByLink(url!);
        onOpen();
      }}
      accessibilityLabel={t('home.campaign.label', { place })}
    >
      {image ? <Image source={image} {...size} contentFit="cover" /> : <Box {...size} />}
    </TouchableOpacity>
  );
}

export function CampaignItemPlaceholder() {
  const { width, height } = useBannerSize();
  return (
    <DarkmodeSupportFade>
      <PlaceholderLine height={height} noMargin style={{ width, borderRadius: 12 }} />
    </DarkmodeSupportFade>
  );
}
