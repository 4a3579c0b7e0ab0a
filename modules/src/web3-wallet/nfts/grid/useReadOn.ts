import type { Pages } from 'packages/components/states/useNextPage';
import { useEffect, useEffectEvent } from 'react';

/**
 * A list asks for more when its last row comes near. One whose pages have brought nothing to show yet has no such row: it reads
 * on by itself, and true is told until something shows or the last page has come.
 */
export function useReadOn(query: Pages, isEmpty: boolean): boolean {
  const isLookingOn = isEmpty && Boolean(query.hasNextPage) && !query.isFetchNextPageError;
  const readOn = useEffectEvent(() => void query.fetchNextPage?.());
  useEffect(() => {
    if (isLookingOn && !query.isFetching) readOn();
  }, [isLookingOn, query.isFetching]);
  return isLookingOn;
}
