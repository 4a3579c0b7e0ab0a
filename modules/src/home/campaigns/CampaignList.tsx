/*
 * Shows campaign banners in a sliding row with dots for the position. The row writes its index
 * into `page`, the dots read it, and a press on a dot moves the row through its ref. Row, banner
 * and placeholder take their measures from the same hook, so they have to change together.
 */
import { PageIndicatorDots } from 'modules/shared/controls/PageIndicatorDots';
import { DarkmodeSupportFade, PlaceholderLine } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { useNavigateByLink } from 'packages/navigation/links';
import { Box, Image, TouchableOpacity } from 'packages/tessel-ui';
import { CardRow, type CardRowHandle } from 'packages/tessel-ui/cardRow/CardRow';
import { useRef, useState } from 'react';
import { useBannerSize } from './useBannerSize';

/** A picture that leads somewhere. */
export type Campaign = { id: string; image?: string; url?: string };

/** Banners side by side, with dots that tell which one is in view. */
export function CampaignList({ data }: { data: Campaign[] }) {
  const { width } = useBannerSize();
  // Can outlive the list it was set for: with `page` at 4 and a new list of three, Math.min(4, 2)
  // marks the last dot rather than one that doesn't exist.
  const [page, setPage] = useState(0);
  const row = useRef<CardRowHandle>(null);
  return (
    <Box gap="s">
      <CardRow
        ref={row}
        data={data}
        keyExtractor={({ id }) => id}
        renderItem={(campaign, index) => <CampaignItem campaign={campaign} place={`${index + 1}/${data.length}`} />}
        cardWidth={width}
        gap={16}
        onIndexChange={setPage}
      />
      {data.length > 1 && (
        <Box alignItems="center">
          <PageIndicatorDots
            totalPage={data.length}
            activePage={Math.min(page, data.length - 1)}
            onClickPage={(index) => row.current?.scrollTo(index)}
          />
        </Box>
      )}
    </Box>
  );
}

/**
 * Without a url the banner can't be pressed, and without an image a plain box of the same size
 * holds its place in the row. The label tells the position counted from 1, so index 1 of three is
 * "2/3".
 */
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
