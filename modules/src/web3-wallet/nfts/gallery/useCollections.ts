import { useInfiniteQueryNFTCollectionList, type W3WNftCollection } from 'modules/web3-wallet/core/public';
import { combineQueries } from 'packages/network';
import { useReadOn } from '../grid/useReadOn';

export type CollectionRow = W3WNftCollection | 'hidden';

/** The customer's collections, and behind a line of their own those that they have hidden. */
export function useCollections(isHiddenOpen: boolean) {
  const shown = useInfiniteQueryNFTCollectionList(true);
  const hidden = useInfiniteQueryNFTCollectionList(false);
  // Those below are read once the others have all come.
  const next = shown.hasNextPage || !isHiddenOpen ? shown : hidden;
  const pages = {
    hasNextPage: next.hasNextPage,
    isFetching: next.isFetching,
    isFetchingNextPage: next.isFetchingNextPage,
    isFetchNextPageError: next.isFetchNextPageError,
    fetchNextPage: next.fetchNextPage,
  };
  const isLookingOn = useReadOn(pages, next.data?.length === 0);
  const hasHidden = hidden.data?.length !== 0 || hidden.hasNextPage;
  const rows = combineQueries([shown, hidden], (ones, others): CollectionRow[] => [
    ...ones,
    ...(hasHidden ? ['hidden' as const] : []),
    ...(isHiddenOpen ? others : []),
  ]);
  // Those that are hidden stay in view while more of them come.
  return { ...rows, ...pages, data: isLookingOn && next === shown ? undefined : rows.data };
}
