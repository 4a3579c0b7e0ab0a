/*
 * Wraps the shared news list in a page whose feed, title and empty message come from the route. It
 * loads nothing itself; the list gets the feed id and does the rest.
 */
import { useNavigation } from '@react-navigation/native';
import { TokenNewsList } from 'modules/market/news/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer } from 'packages/components';
import { useNavigationHeader } from 'packages/tessel-ui';
import { K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_NEWS_CLICK_ITEM } from 'packages/tracking/events';

/** One feed of news, as a page. */
export default function ArticleListDetailScreen() {
  const { route, t } = useCommonProps<'ArticleListDetailScreen'>();
  // The route may come without params. Everything is then undefined: the list gets no feed id, and
  // an empty list shows the general message instead of the one that names the token.
  const { title, feedId, tabName, tokenName } = route.params ?? {};
  useNavigationHeader({ navigation: useNavigation(), title });
  return (
    <ScreenContainer safeAreaTop={false}>
      <TokenNewsList
        feedId={feedId}
        tabName={tabName}
        trackingEventName={K_TRACKING_DOVRA_PAGE_MARKET_DETAIL_NEWS_CLICK_ITEM}
        CustomEmptyListComponent={
          <EmptyState
            title={
              tokenName
                ? t('news.empty_state.title', { language: tabName, token_name: tokenName })
                : t('news.empty.latest.title')
            }
            text={t('news.empty_state.desc')}
          />
        }
      />
    </ScreenContainer>
  );
}
