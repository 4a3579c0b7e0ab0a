/*
 * Builds the news tab of a coin in two steps: first the labels of the feeds about it, then the
 * articles of the first feed. That feed is listed on the tab itself, in pages of five, while the
 * pills above it lead to a screen for each feed. The list can't start before the labels are there,
 * because it needs the first one's id.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Pills, Text } from 'packages/tessel-ui';
import {
  K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_NEWS_CLICK_ITEM,
  K_TRACKING_DOVRA_PAGE_VIEW_MARKET_DETAIL_SCREEN_NEWS_TAB,
} from 'packages/tracking/events';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { ScrollView } from 'react-native';
import type { ArticleLabel } from './api';
import { useQueryArticleLabels } from './queries';
import { TokenNewsList } from './TokenNewsList';

type Props = { wallet: Pick<SupportedCurrency, 'currencyGroup' | 'name'> };

/** What others write about a coin: the latest articles, and the way to whole feeds. */
export function MarketDetailNewsTab({ wallet }: Props) {
  const { t } = useTranslation();
  const { currencyGroup, name } = wallet;
  // Failing here replaces the whole tab with an error card, whose retry asks for the labels again.
  // The list handles failures of the articles by itself.
  const labels = useQueryArticleLabels({ currencyGroup });
  // One name serves the view event, the clicks in the list and the title of the feed that its
  // button opens, so it must fit the first feed.
  const tabName = t('news.filter.latest');
  useViewEvent(K_TRACKING_DOVRA_PAGE_VIEW_MARKET_DETAIL_SCREEN_NEWS_TAB, { tabName, tokenName: name });

  // Shared by two cases: the coin has no feeds, or its first feed has no articles. The first case
  // must be caught by Section, since the list below reads the id of feeds[0] without a check.
  const nothing = (
    <EmptyState
      title={t('news.empty_state.title', { language: 'latest', token_name: name })}
      text={t('news.empty_state.desc')}
    />
  );
  return (
    <Box flex={1} testID="MarketDetailNewsSection">
      <Section
        of={labels}
        empty={nothing}
        failed={(retry) => <ErrorCard title={t('error_message.news.title')} ctaAction={retry} style={{ margin: 16 }} />}
      >
        {(feeds) => (
          <TokenNewsList
            feedId={feeds[0]!.id}
            limit={5}
            showHeadline={false}
            showExploreAllButton
            tabName={tabName}
            trackingEventName={K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_NEWS_CLICK_ITEM}
            wallet={wallet}
            CustomEmptyListComponent={nothing}
            ListHeaderComponent={
              <Box pt="m">
                <Text variant="h3" px="m" accessibilityRole="header">
                  {t('portfolio.section_title.token_news', { token_name: name })}
                </Text>
                <Feeds feeds={feeds} tokenName={name} />
              </Box>
            }
          />
        )}
      </Section>
    </Box>
  );
}

/**
 * The pills are links rather than a switch: a press pushes a new screen and leaves the list below
 * as it is. The first is marked as selected because that list shows its feed, and it can be
 * pressed like the others.
 */
function Feeds({ feeds, tokenName }: { feeds: ArticleLabel[]; tokenName: string }) {
  const { t } = useTranslation();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: 16, paddingVertical: 16, gap: 8 }}
    >
      {feeds.map((feed, index) => {
        // The key comes from the feed's name in lower case, so 'Latest' looks up
        // news.filter.latest. A feed without a translation shows the name that the exchange sent.
        const tabName = t(`news.filter.${feed.name.toLowerCase()}`, feed.name);
        return (
          <Pills
            key={feed.id}
            selected={index === 0}
            onPress={() =>
              void navigationService.push('ArticleListDetailScreen', { feedId: feed.id, tabName, title: '', tokenName })
            }
          >
            {tabName}
          </Pills>
        );
      })}
    </ScrollView>
  );
}
