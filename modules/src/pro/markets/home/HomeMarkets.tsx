/*
 * Shows up to six markets of one category under filter pills and a sort header. Spot and perps
 * share `Markets`; perps add a feature gate and a KYC nudge around it. The chosen sort goes into
 * the data hook, the filter narrows its result, and the cut to six comes last.
 */
import { PerpsKYCNudger } from 'modules/futures/guard/public';
import { PerpsFeatureControl } from 'modules/pro/core/live/public';
import { K_MARKET_PAIR_USDT, K_PERPS_TAB_KEY, K_SPOT_TAB_KEY } from 'modules/pro/core/public';
import { useState } from 'react';
import { MarketFilterTabs } from '../list/MarketFilterTabs';
import { MarketRows } from '../list/MarketListV2';
import type { MarketFilter, MarketSort } from '../list/marketList';
import { QuickFilterListHeader } from '../list/QuickFilterListHeader';
import { useFilteredMarkets, useMarketListData } from '../list/useMarketListData';
import { ViewAllMarketsButton } from '../list/ViewAllMarketsButton';
import { ProWatchlistCategory } from '../watchlist/api';

/**
 * Also the number of placeholder rows, so a full list takes the place of as many while loading.
 */
const SHOWN = 6;

type Props = { category: ProWatchlistCategory; isLive: boolean };

/** The first markets of one kind. */
export const HomeMarkets = (props: Props) =>
  props.category === ProWatchlistCategory.PERPS ? (
    <PerpsFeatureControl>
      <PerpsKYCNudger />
      <Markets {...props} />
    </PerpsFeatureControl>
  ) : (
    <Markets {...props} />
  );

function Markets({ category, isLive }: Props) {
  const isPerps = category === ProWatchlistCategory.PERPS;
  // Sort and filter live in this component: they last as long as it stays mounted and then start
  // over.
  const [sortBy, setSortBy] = useState<MarketSort>('VOL_DESC');
  const [filter, setFilter] = useState<MarketFilter>('ALL');
  const all = useMarketListData({ category, sortBy, isLive });
  // Filters the whole list before it is cut. Cutting first would leave only those of the top six
  // that happen to match.
  const markets = useFilteredMarkets(all, category, filter);
  return (
    <>
      <MarketFilterTabs activeTab={filter} onTabChange={setFilter} />
      <QuickFilterListHeader
        sortBy={sortBy}
        onPressSort={setSortBy}
        currency={isPerps ? K_MARKET_PAIR_USDT : undefined}
        isFilterDisabled={filter !== 'ALL'}
      />
      <MarketRows
        markets={{ ...markets, data: markets.data?.slice(0, SHOWN) }}
        isLive={isLive}
        category={category}
        star="mark"
        skeletonLoadingLength={SHOWN}
      />
      {markets.data?.length ? (
        <ViewAllMarketsButton marketTab={isPerps ? K_PERPS_TAB_KEY : K_SPOT_TAB_KEY} filterTab={filter} />
      ) : null}
    </>
  );
}
