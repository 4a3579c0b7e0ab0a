/*
 * Shows the token market under a shared head, with a search button and two tabs for trending
 * tokens and the watchlist. The route's params choose the tab at first and again when new ones
 * arrive; in between, the customer does. A network chosen elsewhere arrives over the event bus and
 * is kept for the search screen. Page views and scrolling are reported according to the tab.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import {
  K_ALL_NETWORK_ITEM,
  K_W3W_EVENT_NAMES,
  useTrackScrollW3W,
  type W3WNetworkChoice,
  w3wEventBus,
} from 'modules/web3-wallet/core/public';
import { SearchFieldButton } from 'modules/web3-wallet/parts/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useGroupQuery } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { TabsUnderHead } from 'packages/tessel-ui/tabs/TabsUnderHead';
import { useTracking } from 'packages/tracking';
import { useCallback, useEffect, useRef, useState } from 'react';
import {
  K_TRACKING_DOVRA_PAGE_VIEW_WEB3_MARKET_SCREENER_SCREEN_TRENDING,
  K_TRACKING_DOVRA_PAGE_VIEW_WEB3_MARKET_SCREENER_SCREEN_WATCHLIST,
  K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_SCROLL,
} from './events';
import { ScreenerHead } from './ScreenerHead';
import { ScreenerTrendingScene } from './trending/ScreenerTrendingScene';
import { ScreenerWatchlistScene } from './watchlist/ScreenerWatchlistScene';

/**
 * The place in this array is the tab's index. The views below, the start index and the checks for
 * 0 further down count on trending being first and the watchlist second.
 */
const tabs = [
  { key: 'trending', title: 'market.trending.pill' },
  { key: 'watchlist', title: 'market.tag.my_watchlist' },
];
const views = [
  K_TRACKING_DOVRA_PAGE_VIEW_WEB3_MARKET_SCREENER_SCREEN_TRENDING,
  K_TRACKING_DOVRA_PAGE_VIEW_WEB3_MARKET_SCREENER_SCREEN_WATCHLIST,
];

/**
 * Stands outside the component, so the function stays the same between renders. A key other than
 * "watchlist" gets the trending scene.
 */
const renderScene = ({ route }: { route: { key: string } }) =>
  route.key === 'watchlist' ? <ScreenerWatchlistScene /> : <ScreenerTrendingScene />;

/** The market of tokens: what is in demand on each network, and what the customer follows. */
export default function W3WTokensScreen() {
  const { t } = useTranslation();
  const { params } = useCommonProps<'W3WTokensTabScreen'>().route;
  const { logEvent } = useTracking();
  const { isRefresh, refetchAll } = useGroupQuery();
  const [openedWith, setOpenedWith] = useState(params);
  // The comparison becomes an index: true is 1, the watchlist; false is 0, also when there are no
  // params.
  const [index, setIndex] = useState(Number(params?.tab === 'watchlist'));
  // Set while rendering, so the old tab isn't painted first. Storing the new params ends the loop,
  // as the next pass finds them equal. They are compared as objects: a customer who has moved to
  // trending is taken back to the watchlist when a new params object asks for it.
  if (openedWith !== params) {
    setOpenedWith(params);
    setIndex(Number(params?.tab === 'watchlist'));
  }

  // A ref, because nothing on this page is drawn from it: a new choice needs no render, and search
  // reads the latest one when pressed. It is undefined until the first event.
  const network = useRef<W3WNetworkChoice>(undefined);
  // Effects of children run before this one, so an event sent straight from a child's first effect
  // would be missed. ScreenerNetworkSelector puts off its first choice with a timer for that
  // reason.
  useEffect(() => {
    const choices = w3wEventBus.subscribe((event) => {
      if (event.name === K_W3W_EVENT_NAMES.WEB3_SCREENER_BLOCKCHAIN_SELECT) network.current = event.params.blockchain;
    });
    return choices.unsubscribe;
  }, []);
  // From trending, the search begins with the network last chosen there, if there is one; from the
  // watchlist it begins with all networks.
  const search = () =>
    void navigationService.navigate('W3WScreenerSearchScreen', {
      initialBlockchain: index === 0 ? network.current : K_ALL_NETWORK_ITEM,
    });

  const trackScroll = useTrackScrollW3W(K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_SCROLL);
  // Reports a page view when the screen gains focus, and again when the tab changes while it has
  // it, since a new index makes a new callback.
  useFocusEffect(useCallback(() => logEvent(views[index]!), [logEvent, index]));
  return (
    <ScreenContainer safeAreaBottom={false} enableFocusAwareStatusBar>
      <TabsUnderHead
        head={<ScreenerHead />}
        renderPinned={(tabBar) => (
          <Box bg="canvasPrimary">
            <Box flexDirection="row" px="m" py="xs">
              <SearchFieldButton placeholder={t('wallet.web3.token_search.placeholder')} onPress={search} />
            </Box>
            {tabBar}
          </Box>
        )}
        routes={tabs}
        currentIndex={index}
        onIndexChange={setIndex}
        renderScene={renderScene}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        onScrollEndDrag={index === 0 ? trackScroll : undefined}
      />
    </ScreenContainer>
  );
}
