/*
 * Draws one academy article as a card with a picture and a title of up to three lines. A press
 * opens the article in a web view, at an address built from its slug and the customer's language.
 */
import { openWebViewScreen } from 'packages/components';
import { AnimatedTouchableCard } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { Box, Image, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import type { AcademyPost } from './api';
import { parseHtmlEntities } from './parseHtmlEntities';
import { useAcademyAddress } from './useAcademyAddress';

type Props = {
  item: AcademyPost;
  /** Reported with the article's address when it is opened. */
  trackingEventName?: string;
};

/** An article of the academy as a card. */
export function AcademySliderItem({ item: { slug, title, _embedded }, trackingEventName }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const url = useAcademyAddress(`post/${slug}`);
  // A post may come without embedded media or with an empty list. The picture is then undefined
  // and the tinted box keeps its height, so cards in a row stay equally tall.
  const picture = _embedded?.['wp:featuredmedia'][0]?.link;
  return (
    <AnimatedTouchableCard
      onPress={() => {
        // Without an event name the article still opens, only unreported.
        if (trackingEventName) logEvent(trackingEventName, { url });
        void openWebViewScreen(url, t('home.section_title.learn'));
      }}
    >
      <Box height={100} bg="canvasSecondary">
        {picture ? <Image source={picture} height={100} contentFit="cover" /> : null}
      </Box>
      <Box height={84} p="s">
        <Text fontFamily="Inter-SemiBold" numberOfLines={3}>
          {parseHtmlEntities(title.rendered)}
        </Text>
      </Box>
    </AnimatedTouchableCard>
  );
}
