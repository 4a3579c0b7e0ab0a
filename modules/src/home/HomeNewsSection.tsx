/*
 * Closes the home with a heading, up to four of the latest news and a button to the explore
 * screen. Both ways out are tracked: the button logs its own event, while the event name for an
 * article is handed to LatestNews.
 */
import { LatestNews } from 'modules/market/news/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_HOME_CLICK_EXPLORE_ALL_NEWS,
  K_TRACKING_DOVRA_PAGE_HOME_CLICK_NEWS_ARTICLE,
} from 'packages/tracking/events';

/** The home ends with the latest news. */
export function HomeNewsSection() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // Logs before it navigates, so the event is sent off while the home is still in front. Nothing
  // waits for the navigation.
  const exploreAll = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_HOME_CLICK_EXPLORE_ALL_NEWS);
    void navigationService.navigate('ExploreScreen');
  };
  return (
    <Box gap="xs">
      <Text variant="h3" px="m" accessibilityRole="header">
        {t('home.section_title.explore')}
      </Text>
      <LatestNews
        limit={4}
        tabName={t('news.filter.latest')}
        trackingEventName={K_TRACKING_DOVRA_PAGE_HOME_CLICK_NEWS_ARTICLE}
      />
      <Button variant="tertiary" mx="m" onPress={exploreAll}>
        {t('home.button.explore_all')}
      </Button>
    </Box>
  );
}
