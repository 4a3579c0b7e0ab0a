/*
 * Puts the watchlist, spot and perps lists behind one tab strip. A list is created when its tab is
 * first opened and then stays mounted but hidden, so its sort and filter survive a change of tab.
 * Only the open list is live, and only while the screen is in front.
 */
import {
  K_PERPS_TAB_KEY,
  K_SPOT_TAB_KEY,
  K_STORAGE_HOME_MARKET_DEFAULT_TAB_KEY,
  K_STORAGE_PERPS_HOMEPAGE_LAST_OPEN_KEY,
  K_STORAGE_SPOT_LAST_OPEN_HOMEPAGE_KEY,
  K_TRACKING_FIRST_DAY_OPEN_HOMEPAGE_PRO_SPOT,
  K_WATCHLIST_TAB_KEY,
} from 'modules/pro/core/public';
import { useIsInFront } from 'packages/navigation/useIsInFront';
import { defaultKVStore } from 'packages/storage';
import { Box } from 'packages/tessel-ui';
import { TabStrip } from 'packages/tessel-ui/tabs/TabStrip';
import { K_TRACKING_FIRST_DAY_OPEN_HOMEPAGE_PERPS } from 'packages/tracking/events';
import { useFirstViewOfDay } from 'packages/tracking/useFirstViewOfDay';
import { type ReactNode, useState } from 'react';
import { getMarketTabIndex, useMarketTabs } from '../list/marketTabs';
import { ProWatchlistCategory } from '../watchlist/api';
import { HomeMarkets } from './HomeMarkets';
import { HomeWatchlistMarket } from './HomeWatchlistMarket';

/**
 * Needs an entry for each key that `useMarketTabs` can return, as the lookup below asserts that
 * there is one.
 */
const lists: Record<string, (isLive: boolean) => ReactNode> = {
  [K_WATCHLIST_TAB_KEY]: (isLive) => <HomeWatchlistMarket isLive={isLive} />,
  [K_SPOT_TAB_KEY]: (isLive) => <HomeMarkets category={ProWatchlistCategory.SPOT} isLive={isLive} />,
  [K_PERPS_TAB_KEY]: (isLive) => <HomeMarkets category={ProWatchlistCategory.PERPS} isLive={isLive} />,
};

/** The markets on the Pro home. It opens where the customer left it, unless it is given a tab. */
export function HomeSpotAndPerpsSection({ defaultTab }: { defaultTab?: string }) {
  const isFocused = useIsInFront();
  const routes = useMarketTabs();
  // Runs on the first render only: a `defaultTab` that changes later doesn't move the strip.
  const [index, setIndex] = useState(() =>
    getMarketTabIndex(defaultTab ?? defaultKVStore.getString(K_STORAGE_HOME_MARKET_DEFAULT_TAB_KEY)),
  );
  const open = routes[index]!.key;
  const [made, setMade] = useState([open]);
  // Setting state while rendering makes React render again at once, before the new tab is painted.
  // The check ends the loop: [spot] becomes [spot, perps], and the next pass finds perps in it.
  if (!made.includes(open)) setMade([...made, open]);

  useFirstViewOfDay(K_TRACKING_FIRST_DAY_OPEN_HOMEPAGE_PRO_SPOT, K_STORAGE_SPOT_LAST_OPEN_HOMEPAGE_KEY);
  useFirstViewOfDay(K_TRACKING_FIRST_DAY_OPEN_HOMEPAGE_PERPS, K_STORAGE_PERPS_HOMEPAGE_LAST_OPEN_KEY);
  return (
    <>
      <TabStrip
        routes={routes}
        currentIndex={index}
        onIndexChange={(next) => {
          setIndex(next);
          // Stores the key and not the index, so the choice still fits when the tabs change their
          // order or number.
          defaultKVStore.set(K_STORAGE_HOME_MARKET_DEFAULT_TAB_KEY, routes[next]!.key);
        }}
      />
      {made.map((key) => (
        // All tabs are as tall, or what lies below would jump with each.
        <Box key={key} minHeight={460} pt="xs" style={key !== open && { display: 'none' }}>
          {lists[key]!(isFocused && key === open)}
        </Box>
      ))}
    </>
  );
}
