import { CardsWithDots } from 'modules/shared/cards/CardsWithDots';
import { DarkmodeSupportFade, PlaceholderLine } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { useNavigateByLink } from 'packages/navigation/links';
import { Box, Image, TouchableOpacity } from 'packages/tessel-ui';
import { useBannerSize } from './useBannerSize';

/** A picture that leads somewhere. */
export type Campaign = { id: string; image?: string; url?: string };

/** Banners side by side, with dots that tell which one is in view. */
export function CampaignList({ data }: { data: Campaign[] }) {
  const { width } = useBannerSize();
  return (
    <CardsWithDots
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={(campaign, index) => <CampaignItem campaign={campaign} place={`${index + 1}/${data.length}`} />}
      cardWidth={width}
      gap={16}
    />
  );
}

function CampaignItem({ campaign: { image, url }, place }: { campaign: Campaign; place: string }) {
  const { t } = useTranslation();
  const size = useBannerSize();
  const navigateByLink = useNavigateByLink();
  return (
    <TouchableOpacity
      borderRadius="s"
      overflow="hidden"
      bg="canvasSecondary"
      disabled={!url}
      onPress={() => url && navigateByLink(url)}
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
