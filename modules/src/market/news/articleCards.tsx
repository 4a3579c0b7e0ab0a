/*
 * Draws an article either as a compact row or as a large card. Both share the same parts: the
 * picture, the line about its source, and the handler that reports a press and opens the article.
 * The publisher, its icon and the picture may each be missing, and the parts cope with that
 * without a check by the caller.
 */
import { useFormatDistance } from 'modules/shared/screen/useFormatDistance';
import { openWebViewScreen } from 'packages/components/links';
import { Box, Image, Text, TouchableHighlight } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_VIEW_ARTICLE_SCREEN } from 'packages/tracking/events';
import { getDateFromEpoch } from 'packages/utils/dates';
import type { NewsArticle } from './api';

/** What is reported when an article of a list is opened; its address is added. */
type TrackingEvent = { name: string; properties?: Record<string, unknown> };
/**
 * Without an event, a press still reports that an article was viewed.
 */
type Props = { article: NewsArticle; trackingEvent?: TrackingEvent };

/**
 * Calls a hook, so the cards must call it while rendering and pass on the function that it
 * returns, not call it on the press.
 */
function useOpenArticle({ article: { url }, trackingEvent }: Props) {
  const { logEvent } = useTracking();
  return () => {
    // The address is spread in last, so it wins over a url among the event's own properties.
    if (trackingEvent) logEvent(trackingEvent.name, { ...trackingEvent.properties, url });
    logEvent(K_TRACKING_DOVRA_PAGE_VIEW_ARTICLE_SCREEN);
    void openWebViewScreen(url);
  };
}

/**
 * Missing parts are dropped before joining, so an article without a publisher shows its age with
 * no stray dot. The age is measured at each render and doesn't move on between them.
 */
function Source({ of: { publisher, updated_at } }: { of: NewsArticle }) {
  const formatDistance = useFormatDistance();
  return (
    <Text variant="label12" color="inkTertiary">
      {[publisher?.name, updated_at && formatDistance(Date.now(), getDateFromEpoch(updated_at))]
        .filter(Boolean)
        .join(' • ')}
    </Text>
  );
}

/** An article's own picture, or the mark of who published it. */
function Picture({ of: { image, publisher }, ...size }: { of: NewsArticle; width?: number; height: number }) {
  // The article's picture fills the box, while a publisher's icon stays 40 by 40 in its middle.
  // With neither, the empty tinted box remains, so the layout is the same for each article.
  const source = image || publisher?.icon_url;
  return (
    <Box {...size} borderRadius="xs" overflow="hidden" bg="canvasSecondary" alignItems="center" justifyContent="center">
      {source ? (
        <Image source={source} width={image ? '100%' : 40} height={image ? size.height : 40} contentFit="cover" />
      ) : null}
    </Box>
  );
}

/** An article as a row; it opens where it was published. */
export function ArticleCardItem(props: Props) {
  // The fixed box of 88 by 88 keeps titles in line from row to row; long ones are cut after two
  // lines.
  const { article } = props;
  return (
    <TouchableHighlight
      accessibilityRole="link"
      flexDirection="row"
      alignItems="center"
      gap="s"
      px="m"
      py="s"
      borderRadius="none"
      borderBottomWidth={1}
      borderColor="outline"
      onPress={useOpenArticle(props)}
    >
      <Picture of={article} width={88} height={88} />
      <Box flex={1} gap="xxs">
        <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={2}>
          {article.title}
        </Text>
        <Source of={article} />
      </Box>
    </TouchableHighlight>
  );
}

/** An article that leads a group of others. */
export function ArticleCardItemHeadline(props: Props) {
  // The picture gets a height but no width, so it stretches across the card. The title is shown in
  // full, however many lines it takes.
  const { article } = props;
  return (
    <TouchableHighlight
      accessibilityRole="link"
      gap="xs"
      px="m"
      py="s"
      borderRadius="none"
      borderBottomWidth={1}
      borderColor="outline"
      onPress={useOpenArticle(props)}
    >
      <Picture of={article} height={192} />
      <Text variant="label16" fontFamily="Inter-SemiBold">
        {article.title}
      </Text>
      <Source of={article} />
    </TouchableHighlight>
  );
}
