import type { QueryState } from 'packages/network';
import { useEffect, useMemo } from 'react';

type Paged<Entry> = QueryState<Entry[]> & {
  hasNextPage: boolean;
  isFetchingNextPage: boolean;
  isFetchNextPageError: boolean;
  fetchNextPage: () => unknown;
};

/**
 * The entries that a filter leaves, where the exchange knows nothing of it. "None" isn't said before the last page: until
 * an entry shows, the next page is asked for.
 */
export function useMatching<Entry>(query: Paged<Entry>, matches: (entry: Entry) => boolean) {
  const { data, hasNextPage, isFetchingNextPage, isFetchNextPageError, fetchNextPage } = query;
  const shown = useMemo(() => data?.filter(matches), [data, matches]);
  const mayHaveMore = shown?.length === 0 && hasNextPage;
  const isLookingOn = mayHaveMore && !isFetchingNextPage && !isFetchNextPageError;
  useEffect(() => {
    if (isLookingOn) void fetchNextPage();
  }, [isLookingOn, fetchNextPage]);
  // A page that failed says so once, in the place of the entries.
  return {
    ...query,
    data: mayHaveMore ? undefined : shown,
    hasNextPage: hasNextPage && !mayHaveMore,
    isFetchNextPageError: isFetchNextPageError && !mayHaveMore,
  };
}
