import { useInfiniteQueryNFTList } from 'modules/web3-wallet/core/public';
import { useMemo } from 'react';
import { matches, type Search } from './matches';
import { useReadOn } from './useReadOn';

export type Which = Search & { collectionId?: string; isShown?: boolean };

/** The wallet's NFTs that fit a search. "None" is said after the last page, and never before. */
export function useSearchedNFTs({ collectionId, isShown, keyword, blockchain }: Which) {
  const { data: all, ...query } = useInfiniteQueryNFTList({ collectionId, isShown });
  const found = useMemo(() => all?.filter(matches({ keyword, blockchain })), [all, keyword, blockchain]);
  const isLookingOn = useReadOn(query, found?.length === 0);
  return { ...query, data: isLookingOn ? undefined : found };
}
