import { replaceEqualDeep, useQueryClient } from '@tanstack/react-query';
import { atServersPace, type Polled, RetailQueryKeys, useFetch, useLoneQuery } from 'packages/network';
import { useGroupMember } from 'packages/network/query/groupQuery';
import { mayBeKey } from 'packages/utils/mayBeKey';
import { useMemo } from 'react';
import { getMarketList, type MarketListItem, type MarketSorting, MarketSortingField, visibleOnes } from './api';
import { useStakeLevel } from './useStakeLevel';

const PAGE = 50;

type Options = {
  categoryIds?: (string | number)[];
  /** What the customer searches for. */
  name?: string;
  sortBy?: MarketSorting;
};

type Loaded = Polled<MarketListItem> & {
  /** How many the answer held, with those that couldn't be read. */
  count: number;
  /** The most that this answer could hold. */
  limit: number;
  /** The same for the next one: more once the customer has come to the end. */
  nextLimit: number;
};

/**
 * The markets that the customer searches for, in the exchange's order and with their prices of the moment. The list grows
 * as they scroll. All of it comes in one answer, so that no coin is missing or there twice after two have changed places.
 */
export function useInfiniteMarketListData({
  categoryIds = [],
  name = '',
  sortBy = MarketSortingField.DEFAULT,
}: Options = {}) {
  const fetch = useFetch(getMarketList);
  const client = useQueryClient();
  const stake_level = useStakeLevel();
  const category_ids = categoryIds.join();
  const queryKey = [RetailQueryKeys.MARKET_LIST_QUERY_KEY, stake_level, sortBy, name, { category_ids }];

  const query = useLoneQuery({
    queryKey,
    queryFn: async (): Promise<Loaded> => {
      const limit = client.getQueryData<Loaded>(queryKey)?.nextLimit ?? PAGE;
      if (mayBeKey(name)) return { list: [], count: 0, limit, nextLimit: limit };
      const answer = await fetch({ category_ids, name, limit, sort: sortBy, stake_level });
      const { markets, refresh_rate_seconds } = answer.data.data;
      return { ...markets, refresh_rate_seconds, limit, nextLimit: limit };
    },
    // What was found stays until the next search is answered, or has failed.
    placeholderData: (found?: Loaded) => (client.getQueryState(queryKey)?.errorUpdateCount ? undefined : found),
    structuralSharing: keepUnchanged,
    refetchInterval: atServersPace,
  });
  const { data, isPlaceholderData, isFetching, isError, errorUpdateCount, refetch } = query;
  useGroupMember({ refetch, isEnabled: true });

  const markets = useMemo(() => data && visibleOnes(data), [data]);
  const isGrowing = data !== undefined && data.nextLimit > data.limit;
  return {
    data: markets,
    isError,
    errorUpdateCount,
    refetch,
    hasNextPage: !isPlaceholderData && data?.count === data?.limit,
    isFetchingNextPage: isGrowing && isFetching,
    isFetchNextPageError: isGrowing && !isFetching && isError,
    fetchNextPage: () => {
      client.setQueryData<Loaded>(queryKey, (held) => held && { ...held, nextLimit: held.limit + PAGE });
      return refetch();
    },
  };
}

/** A market that is as it was stays the same object, also when it has moved: only the others are drawn again. */
function keepUnchanged(before: unknown, now: unknown) {
  const [old, fresh] = [(before as Loaded | undefined)?.list ?? [], now as Loaded];
  const codeOf = ({ currency_group }: MarketListItem) => currency_group;
  if (old.map(codeOf).join() === fresh.list.map(codeOf).join()) return replaceEqualDeep(before, now);
  const known = new Map(old.map((market) => [codeOf(market), market]));
  return { ...fresh, list: fresh.list.map((market) => replaceEqualDeep(known.get(codeOf(market)), market)) };
}
