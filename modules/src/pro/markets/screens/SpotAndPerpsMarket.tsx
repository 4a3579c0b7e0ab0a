/*
 * Shows the watchlist, spot and futures markets as tabs, for the market screen and for the drawer
 * beside a trade page. The outer component holds the chosen tab and tells each scene whether it is
 * live, that is, in front and selected. The spot and futures scenes share `Markets`, which keeps
 * the order and the pill and passes the rows through loading, sorting and filtering to the list;
 * the watchlist keeps its own order and category. A new visit record sets tab and pill again, so
 * its identity matters as much as its content.
 */
import { PerpsKYCNudger } from 'modules/futures/guard/public';
import { PerpsFeatureControl } from 'modules/pro/core/live/public';
import {
  K_MARKET_PAIR_USDT,
  K_PERPS_TAB_KEY,
  K_SPOT_TAB_KEY,
  K_STORAGE_MARKET_DEFAULT_TAB_KEY,
  K_STORAGE_PERPS_MARKET_LAST_OPEN_KEY,
  K_STORAGE_SPOT_LAST_OPEN_MARKET_KEY,
  K_TRACKING_FIRST_DAY_OPEN_MARKET_PRO_SPOT,
  K_TRACKING_PAGE_VIEW_MARKET_PERPS,
} from 'modules/pro/core/public';
import { useIsInFront } from 'packages/navigation/useIsInFront';
import { defaultKVStore } from 'packages/storage';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_FIRST_DAY_OPEN_MARKET_PERPS } from 'packages/tracking/events';
import { useFirstViewOfDay } from 'packages/tracking/useFirstViewOfDay';
import { type ComponentType, type ReactElement, useEffect, useState } from 'react';
import { MarketFilterTabs } from '../list/MarketFilterTabs';
import { MarketListV2 } from '../list/MarketListV2';
import type { MarketFilter, MarketSort } from '../list/marketList';
import { getMarketTabIndex, useMarketTabs } from '../list/marketTabs';
import { QuickFilterListHeader } from '../list/QuickFilterListHeader';
import { useFilteredMarkets, useMarketListData } from '../list/useMarketListData';
import { TopMarketList } from '../topMarkets/TopMarketList';
import { TrendingFooter } from '../topMarkets/TrendingFooter';
import { ProWatchlistCategory } from '../watchlist/api';
import { ProWatchlistHeader } from '../watchlist/ProWatchlistHeader';
import { useFollowedMarkets } from '../watchlist/useFollowedMarkets';
import { useChoice } from './useChoice';

/** Where somebody was led: each new record brings them there, also when it says the same as the last one. */
type Visit = { marketTab?: string; filterTab?: MarketFilter };

type Place = {
  visit: Visit;
  /** The narrow form beside a trade page, where markets are changed and stars are pressed. */
  isInDrawer?: boolean;
  /** The width of the drawer. */
  width?: number;
  /** Runs before a market opens. */
  onPressToken?: () => void;
};
/**
 * What each tab gets. `isLive` goes down to the data hooks and the list, so that a tab out of
 * sight follows no prices.
 */
type Scene = Place & { isLive: boolean };

/** All markets of Pro: those that the customer follows, pairs and futures. */
export function SpotAndPerpsMarket({ visit, width, ...place }: Place) {
  const isFocused = useIsInFront();
  const routes = useMarketTabs();
  const [index, setIndex] = useChoice(getMarketTabIndex(visit.marketTab), visit);
  // The watchlist has no entry: it is what any other key falls back on.
  const scenes: Record<string, ComponentType<Scene>> = {
    [K_SPOT_TAB_KEY]: SpotMarket,
    [K_PERPS_TAB_KEY]: PerpsMarket,
  };
  return (
    <TabViewContainer
      routes={routes}
      currentIndex={index}
      onIndexChange={(next) => {
        setIndex(next);
        // Also runs in the drawer, so a tab chosen there is the one that the market screen opens
        // on when its params name none.
        defaultKVStore.set(K_STORAGE_MARKET_DEFAULT_TAB_KEY, routes[next]!.key);
      }}
      renderScene={({ route }) => {
        const Market = scenes[route.key] ?? WatchlistMarket;
        // Compared by reference. The futures route is a new record at each render when its badge
        // is added, so the scene's route has to come from the same `routes` array.
        return <Market visit={visit} isLive={isFocused && route === routes[index]} {...place} />;
      }}
      swipeEnabled={false}
      barWidth={width}
      lazy
    />
  );
}

function SpotMarket(scene: Scene) {
  useFirstViewOfDay(K_TRACKING_FIRST_DAY_OPEN_MARKET_PRO_SPOT, K_STORAGE_SPOT_LAST_OPEN_MARKET_KEY);
  // The drawer leaves out the top markets, so they don't follow prices there either.
  return (
    <Markets
      {...scene}
      category={ProWatchlistCategory.SPOT}
      top={scene.isInDrawer ? undefined : <TopMarketList isLive={scene.isLive} />}
    />
  );
}

function PerpsMarket(scene: Scene) {
  const { logEvent } = useTracking();
  useEffect(() => {
    // Logs each time the tab becomes live and not just once: going to another tab and back counts
    // as a second view.
    if (scene.isLive) logEvent(K_TRACKING_PAGE_VIEW_MARKET_PERPS);
  }, [scene.isLive, logEvent]);
  useFirstViewOfDay(K_TRACKING_FIRST_DAY_OPEN_MARKET_PERPS, K_STORAGE_PERPS_MARKET_LAST_OPEN_KEY);
  return (
    <PerpsFeatureControl>
      <PerpsKYCNudger />
      <Markets {...scene} category={ProWatchlistCategory.PERPS} currency={K_MARKET_PAIR_USDT} />
    </PerpsFeatureControl>
  );
}

type MarketsProps = Scene & {
  category: ProWatchlistCategory;
  /**
   * Left out for pairs, which lets the header fall back on its default, "IDR".
   */
  currency?: string;
  /** Stands above the list while it shows all. */
  top?: ReactElement;
};

function Markets({ category, currency, top, visit, isLive, isInDrawer = false, onPressToken }: MarketsProps) {
  // Plain state, unlike the pill, so a new visit keeps the order that the customer chose.
  const [sortBy, setSortBy] = useState<MarketSort>('VOL_DESC');
  // The drawer shows no pills and its visit names none, so the filter stays at 'ALL' there.
  const [filter, setFilter] = useChoice<MarketFilter>(visit.filterTab ?? 'ALL', visit);
  // Sorted first and filtered after. 'ALL' passes the sorted rows on, while the other pills bring
  // their own order, so `sortBy` has no visible effect under them.
  const markets = useFilteredMarkets(useMarketListData({ category, sortBy, isLive }), category, filter);
  // Under another pill the header is disabled and the top part hidden. `sortBy` is kept meanwhile:
  // after "PRICE_ASC", a look at the gainers and a return to all, the list is by price again.
  const isAll = filter === 'ALL';
  return (
    <MarketListV2
      markets={markets}
      isLive={isLive}
      category={category}
      isLogoVisible={!isInDrawer}
      star={isInDrawer ? 'toggle' : 'mark'}
      onPressToken={onPressToken}
      skeletonLoadingLength={10}
      ListHeaderComponent={
        <>
          {!isInDrawer && <MarketFilterTabs activeTab={filter} onTabChange={setFilter} />}
          {isAll && top}
          <QuickFilterListHeader
            sortBy={sortBy}
            onPressSort={setSortBy}
            currency={currency}
            isFilterDisabled={!isAll}
          />
        </>
      }
      ListFooterComponent={filter === 'TRENDING' && markets.data?.length ? <TrendingFooter /> : undefined}
    />
  );
}

function WatchlistMarket({ isLive, isInDrawer = false, onPressToken }: Scene) {
  const [category, setCategory] = useState(ProWatchlistCategory.SPOT);
  // One order serves both categories, so switching between pairs and futures doesn't reset it.
  const [sortBy, setSortBy] = useState<MarketSort>('VOL_DESC');
  // The result is spread into the list as props. The props written after it win if both name the
  // same one.
  const followed = useFollowedMarkets({ category, sortBy, isLive });
  return (
    <MarketListV2
      {...followed}
      isLive={isLive}
      category={category}
      isLogoVisible={!isInDrawer}
      star={isInDrawer ? 'toggle' : 'mark'}
      onPressToken={onPressToken}
      ListHeaderComponent={
        <ProWatchlistHeader
          activeWatchlistCategory={category}
          setActiveWatchlistCategory={setCategory}
          sortBy={sortBy}
          onPressSort={setSortBy}
          showEditWatchlistButton={!isInDrawer}
        />
      }
    />
  );
}
