/*
 * Shows the articles of one feed as video cards and opens the player for the one that is pressed.
 * The query serves the list twice: its data becomes the rows, and the whole result goes through
 * `useListOf` together with the views for loading and failure. Each card takes the video id out of
 * the article's url, and that id then leads to the thumbnail, the tracked link and the player.
 */
import { type NewsArticle, useQueryArticles } from 'modules/market/news/public';
import { DarkmodeSupportFade, PlaceholderLine } from 'packages/components/loaders';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useIsInFront } from 'packages/navigation/useIsInFront';
import { shortLinkTo, thumbnailAddress, videoIdIn } from 'packages/platform/embeddedPage/videoAddress';
import { Box, Image, Text, TouchableOpacity } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_EXPLORE_VIDEO_CLICK_ITEM,
  K_TRACKING_DOVRA_PAGE_VIEW_EXPLORE_SCREEN_VIDEO_TAB,
} from 'packages/tracking/events';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { getDateFromEpoch, getMonthName } from 'packages/utils/dates';
import { memo } from 'react';

/** The exchange's own channel among the feeds. */
const VIDEO_FEED = 20;

/**
 * Both helpers stand outside the component, so the list gets the same functions on each render and
 * has no new props to react to.
 */
const idOf = ({ id }: NewsArticle) => String(id);
const renderVideo = ({ item, index }: { item: NewsArticle; index: number }) => (
  <VideoCardItem video={item} index={index} />
);

/** The exchange's videos, newest first. */
export function VideoCardList({ isTabActive = true }: { isTabActive?: boolean }) {
  const { t } = useTranslation();
  const videos = useQueryArticles({ feedId: VIDEO_FEED });
  const isFocused = useIsInFront();
  // A tab can stay mounted while another one is chosen or a further screen covers it, so both
  // conditions have to hold.
  const isInView = isFocused && isTabActive;
  // A hook can't be skipped, so while another tab is chosen it is called with an empty list of
  // events instead.
  useViewEvent(isTabActive ? K_TRACKING_DOVRA_PAGE_VIEW_EXPLORE_SCREEN_VIDEO_TAB : []);
  const list = useListOf(videos, {
    loading: <VideoShape />,
    loadingMore: <VideoShape />,
    failed: (retry) => <ErrorCard title={t('error_message.news.title')} ctaAction={retry} style={{ margin: 16 }} />,
  });
  // `onEndReached` has to come after the spread of `list` to replace the handler in there. The
  // other way round, a list out of view could go on loading pages.
  return (
    <StyledFlatList
      data={videos.data}
      keyExtractor={idOf}
      renderItem={renderVideo}
      {...list}
      onEndReached={isInView ? list.onEndReached : undefined}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
    />
  );
}

const VideoCardItem = memo(function VideoCardItem({ video, index }: { video: NewsArticle; index: number }) {
  const { i18n } = useTranslation();
  const { logEvent } = useTracking();
  // An empty `image` counts as none, and the card then takes the thumbnail made from the video id.
  const { title, url, image, updated_at } = video;
  const videoId = videoIdIn(url);
  // An article whose url holds no video id gets no card, but it still counts in `index`, so the
  // numbers in the test IDs can have gaps. The hooks stay above this return, as their number must
  // not change between renders.
  if (!videoId) return null;
  // Day, month and year are read in the device's time zone. `getMonth` counts from 0, so March
  // goes to `getMonthName` as 2.
  const date = new Date(getDateFromEpoch(updated_at));
  const month = getMonthName(date.getMonth(), i18n.language, true);
  return (
    <TouchableOpacity
      p="m"
      onPress={() => {
        logEvent(K_TRACKING_DOVRA_PAGE_EXPLORE_VIDEO_CLICK_ITEM, {
          url: shortLinkTo(videoId),
          videoId,
          videoName: title,
        });
        void navigationService.navigate('YoutubePlayerScreen', { videoId });
      }}
      testID={`btn-item-video-${index}`}
    >
      <Box borderRadius="xs" overflow="hidden" bg="canvasSecondary" style={{ aspectRatio: 16 / 9 }}>
        <Image source={image || thumbnailAddress(videoId)} width="100%" height="100%" contentFit="cover" aria-hidden />
      </Box>
      <Text variant="label16" fontFamily="Inter-SemiBold" mt="xs">
        {title}
      </Text>
      <Text variant="label12" color="inkTertiary" mt="xxxs">
        {`${date.getDate()} ${month} ${date.getFullYear()}`}
      </Text>
    </TouchableOpacity>
  );
});

const VideoShape = () => (
  <DarkmodeSupportFade>
    <Box p="m" gap="xs">
      <PlaceholderLine height={150} noMargin style={{ borderRadius: 8 }} />
      <PlaceholderLine noMargin />
      <PlaceholderLine width={30} noMargin />
    </Box>
  </DarkmodeSupportFade>
);
