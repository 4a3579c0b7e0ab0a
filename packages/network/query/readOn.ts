/** Joins the pages of a list whose entries move on while somebody reads: each is listed once, where it came first. */
export const onceBy =
  <Entry>(idOf: (entry: Entry) => string) =>
  (pages: Entry[][]): Entry[] => {
    const seen = new Set<string>();
    return pages.flat().filter((entry) => !seen.has(idOf(entry)) && seen.add(idOf(entry)));
  };

/**
 * For lists with numbered pages, as options of `useInfiniteQuery` with the entries as `data`. Only an empty page is the last:
 * a short one may lack an entry that couldn't be read, and one without news may have been pushed on by newer entries.
 */
export const readPages = <Entry>(idOf: (entry: Entry) => string) => {
  const once = onceBy(idOf);
  return {
    initialPageParam: 1,
    getNextPageParam: (last: Entry[], _pages: Entry[][], page: number) => (last.length ? page + 1 : undefined),
    select: ({ pages }: { pages: Entry[][] }) => once(pages),
  };
};

/**
 * For lists without numbered pages, which the exchange reads on from where the last page ended. As options of
 * `useInfiniteQuery`, with the entries as `data`. The end may bring some entries again: each is listed once, and a page
 * with nothing new is the last.
 */
export function readOn<Entry, Cursor>(idOf: (entry: Entry) => string, cursorOf: (last: Entry) => Cursor) {
  const once = onceBy(idOf);
  return {
    getNextPageParam: (last: Entry[], pages: Entry[][]) =>
      once(pages).length > once(pages.slice(0, -1)).length ? cursorOf(last.at(-1)!) : undefined,
    select: ({ pages }: { pages: Entry[][] }) => once(pages),
  };
}
