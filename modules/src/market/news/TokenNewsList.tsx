/*
 * Lists articles from the paged query, either as a whole scrolling feed or as a few rows inside
 * another page. In the feed, pages arrive as the customer nears the end, excluded articles are
 * taken out, and the rows left are drawn as cards. The footer then offers a retry, a way to the
 * whole feed, or a sign that more is coming. The event for a press is put together here and handed
 * to the cards, which report it.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { RefreshControl } from 'packages/components';
import { DarkmodeSupportFade, PlaceholderLine } from 'packages/components/loaders';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useNextPage } from 'packages/components/states/useNextPage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useIsInFront } from 'packages/navigation/useIsInFront';
import { useGroupQuery } from 'packages/network';
import { Box, Button } from 'packages/tessel-ui';
import { type ReactElement, useCallback, useMemo } from 'react';
import type { NewsArticle } from './api';
import { ArticleCardItem, ArticleCardItemHeadline } from './articleCards';
import { useQueryArticles } from './queries';

/** One article leads three others. */
const GROUP = 4;

type Props = {
  /**
   * Without it, the newest articles of all feeds are listed.
   */
  feedId?: number | string;
  /**
   * The size of a page, not of the whole list: scrolling still loads more. It is 10 unless given.
   */
  limit?: number;
  /** Whether each group begins with a large card. */
  showHeadline?: boolean;
  /** Articles that stand elsewhere on the page. */
  excludedArticleIds?: (number | string)[];
  /** Offers the whole feed at the end of what has been read. */
  showExploreAllButton?: boolean;
  /** The feed's name for the customer. */
  tabName?: string;
  /**
   * Without it, a press sends no event of the list's own, even if a tab name is given.
   */
  trackingEventName?: string;
  wallet?: Pick<SupportedCurrency, 'name'>;
  CustomEmptyListComponent?: ReactElement;
  ListHeaderComponent?: ReactElement;
};

/**
 * Excluded ids may be numbers, but they are compared as text, so ids are turned into strings here
 * too.
 */
const idOf = ({ id }: NewsArticle) => String(id);

/** The news of a feed, for as long as the customer reads on. */
export function TokenNewsList({
  feedId,
  limit,
  showHeadline = true,
  excludedArticleIds = [],
  showExploreAllButton = false,
  tabName,
  trackingEventName,
  wallet,
  CustomEmptyListComponent,
  ListHeaderComponent,
}: Props) {
  const { t } = useTranslation();
  const { isRefresh, refetchAll } = useGroupQuery();
  const isFocused = useIsInFront();
  const articles = useQueryArticles({ feedId, limit });
  const { data, hasNextPage, isFetching, isFetchNextPageError, fetchNextPage } = articles;
  // The flag holds the next page back while the screen is covered or a request for this feed is
  // already running.
  const showNextPage = useNextPage(articles, isFocused && !isFetching);
  // The array may be a new one at each render, as its default is. The joined text compares by
  // value, so [7, 12] stays '7,12' and the rows aren't filtered again.
  const excluded = excludedArticleIds.join();
  const rows = useMemo(() => {
    const ids = excluded.split(',');
    // Filtering comes after loading, so a page of 10 with 2 excluded adds 8 rows. Before the first
    // answer the rows are undefined.
    return data?.filter((article) => !ids.includes(idOf(article)));
  }, [data, excluded]);
  // Kept between renders because renderArticle depends on it: a new object each time would give
  // the list a new render function and draw its rows again.
  const trackingEvent = useMemo(() => eventOf(trackingEventName, tabName), [trackingEventName, tabName]);
  const renderArticle = useCallback(
    ({ item, index }: { item: NewsArticle; index: number }) => {
      // The index counts the rows left after exclusion: 0, 4 and 8 get the large card, and the
      // three after each get small ones.
      const Card = showHeadline && index % GROUP === 0 ? ArticleCardItemHeadline : ArticleCardItem;
      return <Card article={item} trackingEvent={trackingEvent} />;
    },
    [showHeadline, trackingEvent],
  );
  const exploreAll = () =>
    void navigationService.push('ArticleListDetailScreen', {
      feedId,
      tabName,
      title: wallet && t('explore.header.token_news', { token_name: wallet.name }),
    });

  // The footer appears once there are rows. A failed next page turns its button into a retry.
  // Otherwise the button opens the whole feed, either because the caller asked for it or because
  // the last page is read; while more pages remain without it, a grey shape stands there.
  return (
    <StyledFlatList
      data={rows}
      keyExtractor={idOf}
      renderItem={renderArticle}
      refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      ListHeaderComponent={ListHeaderComponent}
      ListEmptyComponent={
        <Section
          of={articles}
          loading={<ArticleShape />}
          empty={CustomEmptyListComponent}
          failed={(retry) => (
            <ErrorCard title={t('error_message.news.title')} ctaAction={retry} style={{ margin: 16 }} />
          )}
        />
      }
      ListFooterComponent={
        rows?.length ? (
          hasNextPage && !showExploreAllButton && !isFetchNextPageError ? (
            <ArticleShape />
          ) : (
            <Button variant="tertiary" m="m" onPress={isFetchNextPageError ? () => void fetchNextPage() : exploreAll}>
              {t(isFetchNextPageError ? 'section_failed_to_load.cta' : 'home.button.explore_all')}
            </Button>
          )
        ) : undefined
      }
      onEndReachedThreshold={0.5}
      onEndReached={showNextPage}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: 32 }}
      initialNumToRender={4}
      maxToRenderPerBatch={2}
    />
  );
}

/**
 * The tab is reported in lower case: 'Latest' becomes { tab: 'latest' }. Without a name there is
 * no event at all, and without a tab the event has no properties.
 */
const eventOf = (name: string | undefined, tab: string | undefined) =>
  name ? { name, properties: tab ? { tab: tab.toLowerCase() } : undefined } : undefined;

/** The newest articles on a page that holds other things too. */
export function LatestNews({
  limit,
  tabName,
  trackingEventName,
}: Pick<Props, 'limit' | 'tabName' | 'trackingEventName'>) {
  const { t } = useTranslation();
  // Just the first page is ever shown, as nothing here asks for the next, so the limit is the most
  // rows there can be.
  const articles = useQueryArticles({ limit });
  const trackingEvent = eventOf(trackingEventName, tabName);
  return (
    <Section
      of={articles}
      loading={<ArticleShape />}
      failed={(retry) => (
        <ErrorCard title={t('error_message.news.title')} ctaAction={retry} style={{ marginHorizontal: 16 }} />
      )}
    >
      {(list) => list.map((article) => <ArticleCardItem key={idOf(article)} {...{ article, trackingEvent }} />)}
    </Section>
  );
}

/**
 * Stands for the first load and, in the feed's footer, for the page to come.
 */
const ArticleShape = () => (
  <DarkmodeSupportFade>
    <Box p="m" gap="xs">
      <PlaceholderLine height={150} noMargin style={{ borderRadius: 8 }} />
      <PlaceholderLine width={80} noMargin />
      <PlaceholderLine noMargin />
      <PlaceholderLine width={30} noMargin />
    </Box>
  </DarkmodeSupportFade>
);
