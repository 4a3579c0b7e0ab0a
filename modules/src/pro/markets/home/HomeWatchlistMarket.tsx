import { K_WATCHLIST_TAB_KEY } from 'modules/pro/core/public';
import { useState } from 'react';
import { MarketRows } from '../list/MarketListV2';
import type { MarketSort } from '../list/marketList';
import { useProWatchlistItem } from '../list/useMarketListData';
import { ViewAllMarketsButton } from '../list/ViewAllMarketsButton';
import { ProWatchlistCategory } from '../watchlist/api';
import { ProWatchlistHeader } from '../watchlist/ProWatchlistHeader';

/** The markets that the customer follows. */
export function HomeWatchlistMarket({ isLive }: { isLive: boolean }) {
  const [category, setCategory] = useState(ProWatchlistCategory.SPOT);
  const [sortBy, setSortBy] = useState<MarketSort>('CHANGE_DESC');
  const markets = useProWatchlistItem({ category, sortBy, isLive });
  return (
    <>
      <ProWatchlistHeader
        activeWatchlistCategory={category}
        setActiveWatchlistCategory={setCategory}
        sortBy={sortBy}
        onPressSort={setSortBy}
      />
      <MarketRows markets={markets} isLive={isLive} category={category} star="mark" skeletonLoadingLength={4} />
      {markets.data?.length ? <ViewAllMarketsButton marketTab={K_WATCHLIST_TAB_KEY} /> : null}
    </>
  );
}
