import { StyledScrollView } from 'modules/shared/screen/lists';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ErrorCard } from 'modules/shared/states/ErrorCard';
import { Section } from 'modules/shared/states/Section';
import type { SupportedCurrency } from 'modules/wallet/public';
import { RefreshControl } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useGroupQuery } from 'packages/network';
import { Box, Pills, Text } from 'packages/tessel-ui';
import { K_TRACKING_DOVRA_PAGE_VIEW_MARKET_DETAIL_SCREEN_NEWS_TAB } from 'packages/tracking/events';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { ScrollView } from 'react-native';
import { ArticleCardItem } from './ArticleCardItem';
import type { ArticleLabel } from './api';
import { useQueryArticleLabels, useQueryLatestArticles } from './queries';

const SHOWN = 5;

type Props = { wallet: Pick<SupportedCurrency, 'currencyGroup' | 'name'> };

/** What others write about a coin: the latest articles, and the way to whole feeds. */
export function MarketDetailNewsTab({ wallet: { currencyGroup, name } }: Props) {
  const { t } = useTranslation();
  const { isRefresh, refetchAll } = useGroupQuery();
  const labels = useQueryArticleLabels({ currencyGroup });
  const tabName = t('news.filter.latest');
  useViewEvent(K_TRACKING_DOVRA_PAGE_VIEW_MARKET_DETAIL_SCREEN_NEWS_TAB, { tabName, tokenName: name });

  const nothing = (
    <EmptyState
      title={t('news.empty_state.title', { language: 'latest', token_name: name })}
      text={t('news.empty_state.desc')}
    />
  );
  const failed = (retry: () => Promise<void>) => (
    <ErrorCard title={t('error_message.news.title')} ctaAction={retry} style={{ margin: 16 }} />
  );
  return (
    <StyledScrollView
      flex={1}
      testID="MarketDetailNewsSection"
      refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
    >
      <Section of={labels} empty={nothing} failed={failed}>
        {(feeds) => (
          <Box py="m">
            <Text variant="h3" px="m" accessibilityRole="header">
              {t('portfolio.section_title.token_news', { token_name: name })}
            </Text>
            <Feeds feeds={feeds} tokenName={name} />
            <Latest feed={feeds[0]!} nothing={nothing} failed={failed} />
          </Box>
        )}
      </Section>
    </StyledScrollView>
  );
}

function Feeds({ feeds, tokenName }: { feeds: ArticleLabel[]; tokenName: string }) {
  const { t } = useTranslation();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: 16, paddingVertical: 16, gap: 8 }}
    >
      {feeds.map((feed, index) => {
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

type LatestProps = {
  feed: ArticleLabel;
  nothing: React.ReactElement;
  failed: (retry: () => Promise<void>) => React.ReactElement;
};

function Latest({ feed, nothing, failed }: LatestProps) {
  return (
    <Section of={useQueryLatestArticles(feed, SHOWN)} empty={nothing} failed={failed}>
      {(articles) => articles.map((article) => <ArticleCardItem key={article.id} article={article} />)}
    </Section>
  );
}
