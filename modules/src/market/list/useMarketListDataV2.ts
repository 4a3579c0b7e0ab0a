import { hashKey, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { atServersPace, type Polled, RetailQueryKeys, useFetch, useLoneQuery } from 'packages/network';
import { getMarketList, type MarketListItem, type MarketSorting, MarketSortingField, visibleOnes } from './api';
import { useStakeLevel } from './useStakeLevel';

const { MARKET_LIST_QUERY_KEY } = RetailQueryKeys;

type Options = {
  /** All markets unless given. */
  currencyGroups?: string[];
  /** The most that the exchange shall send. */
  limit?: number;
  sortBy?: MarketSorting;
};

/** The markets in the exchange's order, with their prices of the moment while the screen is in sight. */
export function useMarketListDataV2({ currencyGroups = [], limit, sortBy = MarketSortingField.DEFAULT }: Options = {}) {
  const fetch = useFetch(getMarketList);
  const client = useQueryClient();
  const stakeLevel = useStakeLevel();
  const crypto_assets = currencyGroups.join();
  const asked = [sortBy, limit, crypto_assets];

  return useLoneQuery({
    queryKey: [MARKET_LIST_QUERY_KEY, stakeLevel, ...asked],
    queryFn: async () => {
      const answer = await fetch({ crypto_assets, sort: sortBy, limit, stake_level: stakeLevel });
      const { markets, refresh_rate_seconds } = answer.data.data;
      return { ...markets, refresh_rate_seconds };
    },
    // The level becomes known a moment after the list: that must not vanish until the second one is there.
    initialData: () => {
      const isSameList = ({ queryKey }: { queryKey: QueryKey }) => hashKey(queryKey.slice(2)) === hashKey(asked);
      return client
        .getQueriesData<Polled<MarketListItem>>({ queryKey: [MARKET_LIST_QUERY_KEY], predicate: isSameList })
        .findLast(([, list]) => list)?.[1];
    },
    initialDataUpdatedAt: 0,
    select: visibleOnes,
    refetchInterval: atServersPace,
  });
}
