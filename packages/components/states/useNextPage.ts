import { useEffect, useEffectEvent, useRef } from 'react';

/** A query that reads page by page. */
export type Pages = {
  isFetching?: boolean;
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  isFetchNextPageError?: boolean;
  fetchNextPage?: () => unknown;
};

/** For lists that have all their rows already, in the place of a query with pages. */
export const lastPage = {
  hasNextPage: false,
  isFetchingNextPage: false,
  isFetchNextPageError: false,
  fetchNextPage: async () => undefined,
};

/**
 * The `onEndReached` of a list. Lists tell of their end once: what can't be loaded at that moment, because of a refresh,
 * say, is loaded as soon as it can be. Otherwise the list would end there for good.
 */
export function useNextPage(query: Pages, canLoad = !query.isFetching) {
  const isWaiting = useRef(false);
  const showNextPage = () => {
    isWaiting.current = !canLoad && !query.isFetchingNextPage;
    if (canLoad && query.hasNextPage && !query.isFetchNextPageError) void query.fetchNextPage?.();
  };
  const goOn = useEffectEvent(() => {
    if (isWaiting.current) showNextPage();
  });
  useEffect(() => {
    if (canLoad) goOn();
  }, [canLoad]);
  return showNextPage;
}
