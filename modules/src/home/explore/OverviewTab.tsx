/*
 * Builds the first tab as one long list: its header holds the top news, the events and the
 * academy's posts, and the latest feed runs on below. The labels lead the way, as they turn a
 * feed's name into the id that the article queries take. Labels and leading articles are combined
 * into one state, so a single loading circle and a single error card stand for both.
 */
import {
  ArticleCardItem,
  ArticleCardItemHeadline,
  type NewsArticle,
  TokenNewsList,
  useQueryArticleLabels,
  useQueryArticles,
} from 'modules/market/news/public';
import { LoadingCircle } from 'packages/components/loaders';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { combineQueries } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_NEWS_DETAILS,
  K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_SEE_ALL_ACADEMY,
  K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_SEE_ALL_NEWS,
  K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_VIEW_PAGE,
} from 'packages/tracking/events';
import { OverviewAcademyPosts } from './academy/OverviewAcademyPosts';
import { ACADEMY, CALENDAR, NEWS } from './constants';
import { OverviewCryptoEventSlider } from './events/OverviewCryptoEventSlider';
import { topThree } from './news/topThree';
import { SectionHead } from './SectionHead';
import { useTabViewEvent } from './useTabViewEvent';

type Props = { isTabActive: boolean; onChangeTab: (index: number) => void };

/** A taste of every tab, and then the latest news for as long as somebody reads. */
export function OverviewTab({ isTabActive, onChangeTab }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const labels = useQueryArticleLabels();
  // Matches the server's name exactly, capitals included. Gives undefined until the labels are
  // there, and also when no label has that name.
  const feedOf = (name: string) => labels.data?.find((label) => label.name === name)?.id;
  const latest = feedOf('Latest');
  // The articles from which topThree chooses; at most twenty are asked for.
  const leading = useQueryArticles({ feedId: feedOf('Indonesia'), limit: 20 });
  useTabViewEvent(K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_VIEW_PAGE, isTabActive);

  // Changes the tab within the screen instead of navigating. Both news headings use it, so the
  // event doesn't tell which of them was pressed.
  const seeNews = () => {
    onChangeTab(NEWS);
    logEvent(K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_SEE_ALL_NEWS);
  };
  const seeAcademy = () => {
    onChangeTab(ACADEMY);
    logEvent(K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_SEE_ALL_ACADEMY);
  };
  // The combining function ignores the labels' value, but they belong in the combination because
  // the list below needs `latest` from them. The ids in `top` are excluded from that list, since
  // an article can be in both feeds and would otherwise appear twice on the page.
  return (
    <Section
      of={combineQueries([labels, leading], (_, articles) => topThree(articles))}
      loading={
        <Box flex={1} alignItems="center" justifyContent="center">
          <LoadingCircle />
        </Box>
      }
      failed={(retry) => <ErrorCard title={t('error_message.news.title')} ctaAction={retry} style={{ margin: 16 }} />}
    >
      {(top) => (
        <TokenNewsList
          feedId={latest}
          limit={5}
          excludedArticleIds={top.map(({ id }) => id)}
          trackingEventName={K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_NEWS_DETAILS}
          ListHeaderComponent={
            <Box pt="m">
              <SectionHead title={t('discover.title.latest_news')} onPressSeeAll={seeNews} />
              <OverviewLatestNews latestArticles={top} />
              <OverviewCryptoEventSlider onPressSeeAll={() => onChangeTab(CALENDAR)} />
              <OverviewAcademyPosts onPressSeeAllAcademy={seeAcademy} />
              <Box mt="xl">
                <SectionHead title={t('discover.title.more_news')} onPressSeeAll={seeNews} />
              </Box>
            </Box>
          }
        />
      )}
    </Section>
  );
}

/**
 * Made once outside the component, so the cards get the same object on every render.
 */
const trackingEvent = { name: K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_NEWS_DETAILS };

/**
 * The first article gets the headline card and the rest the ordinary one. With an empty list
 * `first` is undefined and nothing is drawn.
 */
const OverviewLatestNews = ({ latestArticles: [first, ...others] }: { latestArticles: NewsArticle[] }) => (
  <>
    {first && <ArticleCardItemHeadline article={first} trackingEvent={trackingEvent} />}
    {others.map((article) => (
      <ArticleCardItem key={article.id} article={article} trackingEvent={trackingEvent} />
    ))}
  </>
);
