/*
 * Draws a news article as a row with its title, publisher, date and picture. Pressing it reports
 * the click with the article's address and then opens that address in the web view.
 */
import { getFormattedDate } from 'modules/shared/screen/getFormattedDate';
import { openWebViewScreen } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Box, Image, Text, TouchableHighlight } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_NEWS_CLICK_ITEM } from 'packages/tracking/events';
import { getDateFromEpoch } from 'packages/utils/dates';
import type { NewsArticle } from './api';

/** An article as a row; it opens where it was published. */
export function ArticleCardItem({ article: { title, url, image, updated_at, publisher } }: { article: NewsArticle }) {
  const { t, i18n } = useTranslation();
  const { logEvent } = useTracking();
  // An empty address falls through to the publisher's icon, just as a missing one does. With
  // neither, no image is drawn and the text takes the whole width.
  const picture = image || publisher.icon_url;
  // Dates are written in English or Indonesian: each app language other than 'en' gets 'id'.
  const { date, month, year, time } = getFormattedDate(
    new Date(getDateFromEpoch(updated_at)),
    i18n.language === 'en' ? 'en' : 'id',
  );
  return (
    <TouchableHighlight
      accessibilityRole="link"
      flexDirection="row"
      alignItems="center"
      gap="m"
      px="m"
      py="s"
      borderRadius="none"
      borderBottomWidth={1}
      borderColor="outline"
      onPress={() => {
        // The event carries the translated name of the latest feed, so its tab value follows the
        // app's language.
        logEvent(K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_NEWS_CLICK_ITEM, { tab: t('news.filter.latest'), url });
        void openWebViewScreen(url);
      }}
    >
      <Box flex={1} gap="xxs">
        <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={3}>
          {title}
        </Text>
        <Text variant="label12" color="inkTertiary">
          {`${publisher.name} • ${date} ${month} ${year}, ${time}`}
        </Text>
      </Box>
      {picture ? <Image source={picture} width={72} height={72} borderRadius="s" contentFit="cover" /> : null}
    </TouchableHighlight>
  );
}
