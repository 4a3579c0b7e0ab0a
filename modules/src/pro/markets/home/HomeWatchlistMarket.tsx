/*
 * Shows the followed markets of one category at a time, under a header that switches category and
 * sort. Both choices feed `useFollowedMarkets`, whose result goes to the rows. The link to the
 * full watchlist appears once there are markets.
 */
import { K_WATCHLIST_TAB_KEY } from 'modules/pro/core/public';
import { useState } from 'react';
import { MarketRows } from '../list/MarketListV2';
import type { MarketSort } from '../list/marketList';
import { ViewAllMarketsButton } from '../list/ViewAllMarketsButton';
import { ProWatchlistCategory } from '../watchlist/api';
import { ProWatchlistHeader } from '../watchlist/ProWatchlistHeader';
import { useFollowedMarkets } from '../watchlist/useFollowedMarkets';

/** The markets that the customer follows. */
export function HomeWatchlistMarket({ isLive }: { isLive: boolean }) {
  const [category, setCategory] = useState(ProWatchlistCategory.SPOT);
  // Separate from the category, so switching between categories keeps the sort.
  const [sortBy, setSortBy] = useState<MarketSort>('CHANGE_DESC');
  // Spread into `MarketRows` as a whole, so what it returns must fit that component's props.
  const followed = useFollowedMarkets({ category, sortBy, isLive });
  return (
    <>
      <ProWatchlistHeader
        activeWatchlistCategory={category}
        setActiveWatchlistCategory={setCategory}
        sortBy={sortBy}
        onPressSort={setSortBy}
      />
      <MarketRows {...followed} isLive={isLive} category={category} star="mark" skeletonLoadingLength={4} />
      {followed.markets.data?.length ? <ViewAllMarketsButton marketTab={K_WATCHLIST_TAB_KEY} /> : null}
    </>
  );
}
