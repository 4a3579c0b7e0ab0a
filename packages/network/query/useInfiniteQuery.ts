import {
  type InfiniteData,
  type UseInfiniteQueryOptions,
  useInfiniteQuery as useCachedInfiniteQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useGroupMember } from './groupQuery';
import { asReading } from './reading';

/** Reads a list page by page through the query cache, and refreshes together with the screen it is on. */
export const useInfiniteQuery = ((options: UseInfiniteQueryOptions) => {
  const client = useQueryClient();
  const query = useCachedInfiniteQuery({
    ...asReading(options),
    getNextPageParam: (last, pages, ...params) => {
      const state = client.getQueryState<InfiniteData<unknown>>(options.queryKey);
      // A refresh ends with the first page: the cache would read all others again as well, one after another.
      const isRefresh = state?.fetchStatus === 'fetching' && !state.fetchMeta?.fetchMore && pages !== state.data?.pages;
      return isRefresh ? undefined : options.getNextPageParam(last, pages, ...params);
    },
  });
  useGroupMember(query);
  return query;
}) as typeof useCachedInfiniteQuery;
