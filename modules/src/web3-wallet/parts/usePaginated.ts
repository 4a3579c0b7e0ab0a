import { useMemo, useState } from 'react';

const PAGE = 20;

/**
 * A list that is there already, and shows so many of its entries at a time. It starts over when it has become another list;
 * new figures of the same entries, and the order that follows from them, leave everybody where they are.
 */
export function usePaginated<Entry>(all: Entry[] | undefined, keyOf: (entry: Entry) => string) {
  const list = useMemo(() => all?.map(keyOf).sort().join() ?? '', [all, keyOf]);
  const [shown, setShown] = useState({ list, count: PAGE });
  const count = shown.list === list ? shown.count : PAGE;
  return {
    data: all?.slice(0, count),
    fetchNextPage: () => all && count < all.length && setShown({ list, count: count + PAGE }),
  };
}
