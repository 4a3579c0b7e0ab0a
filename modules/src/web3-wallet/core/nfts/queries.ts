import { useMutation, useQueryClient } from '@tanstack/react-query';
import { lookUpIfLost, onceBy, pathPart, RetailQueryKeys, useInfiniteQuery, useQuery } from 'packages/network';
import { ChainType } from '../constants';
import { nextPage } from '../numberedPages';
import { nft, nftCollection, pagination, type W3WBlockchain, type W3WNft, type W3WNftCollection } from '../records';
import { useWeb3Fetch, web3Request } from '../session/requests';
import { useAuthW3W } from '../session/useAuthW3W';
import { useIsSolanaEnabled } from '../switches';

const PAGE = 10;

type Which = { collection_id?: string; token_id?: string; is_shown?: boolean; page?: number; limit?: number };

const getNfts = (wallet: string, params: Which) =>
  web3Request({
    url: `/v3/web3wallet/nfts/${pathPart(wallet)}`,
    params,
    answer: { data: { nfts: [nft], pagination } },
  });

const getCollections = (wallet: string, params: Which) =>
  web3Request({
    url: `/v3/web3wallet/nft-collection/${pathPart(wallet)}`,
    params,
    answer: { data: { collections: [nftCollection], pagination } },
  });

const postShown = (wallet: string, collection_id: string, show: boolean) =>
  web3Request({
    url: `/v3/web3wallet/nft-collections/${pathPart(wallet)}/show`,
    method: 'post',
    data: { payload: { collection_id, show } },
    isLookedUp: true,
    answer: {},
  });

const isOnKnownChain = ({ chain_type }: W3WBlockchain) => chain_type !== ChainType.solana;

/** One and the same NFT stands for all that the wallet holds of it. */
export const nftKey = ({ collection, token_id }: W3WNft) => `${collection.id}/${token_id}`;
const collectionKey = ({ id }: W3WNftCollection) => id;

const joinNfts = ({ pages }: { pages: { nfts: W3WNft[] }[] }) => onceBy(nftKey)(pages.map(({ nfts }) => nfts));
const joinCollections = ({ pages }: { pages: { collections: W3WNftCollection[] }[] }) =>
  onceBy(collectionKey)(pages.map(({ collections }) => collections));

// By name, so that a list of hundreds is gone through once for each answer, and not for each drawing.
const nftsWithoutSolana = (data: Parameters<typeof joinNfts>[0]) =>
  joinNfts(data).filter(({ collection }) => isOnKnownChain(collection.blockchain));
const collectionsWithoutSolana = (data: Parameters<typeof joinCollections>[0]) =>
  joinCollections(data).filter(({ blockchain }) => isOnKnownChain(blockchain));

/**
 * The wallet's NFTs, page by page; without `isShown` those of hidden collections, too. While Solana is off a page can be
 * empty and others still follow: `hasNextPage` says so.
 */
export function useInfiniteQueryNFTList({ collectionId, isShown }: { collectionId?: string; isShown?: boolean } = {}) {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const { data: isSolanaEnabled } = useIsSolanaEnabled();
  const fetchNfts = useWeb3Fetch(getNfts);
  return useInfiniteQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_NFT_LIST_QUERY_KEY, walletID, collectionId, isShown],
    queryFn: async ({ pageParam }) => {
      const which = { collection_id: collectionId, is_shown: isShown, limit: PAGE, page: pageParam };
      return (await fetchNfts(walletID, which)).data.data;
    },
    initialPageParam: 1,
    getNextPageParam: (last) => nextPage(last),
    select: isSolanaEnabled ? joinNfts : nftsWithoutSolana,
    enabled: isW3WAuthenticated && isSolanaEnabled !== undefined,
  });
}

/** The collections of which the wallet holds something: those that the customer hasn't hidden, or those that they have. */
export function useInfiniteQueryNFTCollectionList(isShown: boolean) {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const { data: isSolanaEnabled } = useIsSolanaEnabled();
  const fetchCollections = useWeb3Fetch(getCollections);
  return useInfiniteQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_NFT_COLLECTION_LIST_QUERY_KEY, walletID, isShown],
    queryFn: async ({ pageParam }) =>
      (await fetchCollections(walletID, { is_shown: isShown, limit: PAGE, page: pageParam })).data.data,
    initialPageParam: 1,
    getNextPageParam: (last) => nextPage(last),
    select: isSolanaEnabled ? joinCollections : collectionsWithoutSolana,
    enabled: isW3WAuthenticated && isSolanaEnabled !== undefined,
  });
}

/** Where nobody has said whether something is hidden, it is looked for among the shown first. */
async function find<Found>(isShown: boolean | undefined, ask: (isShown: boolean) => Promise<Found | undefined>) {
  const found = await ask(isShown ?? true);
  if (found || isShown !== undefined) return { found: found ?? null, isShown: isShown ?? true };
  return { found: (await ask(false)) ?? null, isShown: false };
}

/** One NFT, and among which it was found; null when the wallet doesn't hold it. */
export function useQueryNFTDetail({
  collectionId,
  tokenId,
  isShown,
}: Record<'collectionId' | 'tokenId', string> & { isShown?: boolean }) {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const fetchNfts = useWeb3Fetch(getNfts);
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_NFT_DETAIL_QUERY_KEY, walletID, collectionId, tokenId, isShown],
    queryFn: async () => {
      const { found, ...among } = await find(isShown, async (is_shown) => {
        const which = { collection_id: collectionId, token_id: tokenId, is_shown, limit: 1 };
        return (await fetchNfts(walletID, which)).data.data.nfts[0];
      });
      return { nft: found, ...among };
    },
    enabled: isW3WAuthenticated,
  });
}

/** One collection, and among which it was found; null when the wallet holds nothing of it. */
export function useQueryNFTCollectionDetail({ id, isShown }: { id: string; isShown?: boolean }) {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const fetchCollections = useWeb3Fetch(getCollections);
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_NFT_COLLECTION_DETAIL_QUERY_KEY, walletID, id, isShown],
    queryFn: async () => {
      const { found, ...among } = await find(
        isShown,
        async (is_shown) =>
          (await fetchCollections(walletID, { collection_id: id, is_shown })).data.data.collections[0],
      );
      return { collection: found, ...among };
    },
    enabled: isW3WAuthenticated,
  });
}

/**
 * Hides a collection, or shows it again. All that tells of NFTs is then read anew, once `leave` has taken the customer off
 * the page of a collection that stands elsewhere by now.
 */
export function useMutateShowNFT(leave: () => Promise<unknown>) {
  const client = useQueryClient();
  const { walletID } = useAuthW3W();
  const send = useWeb3Fetch(postShown);
  const fetchCollections = useWeb3Fetch(getCollections);
  return useMutation({
    mutationFn: ({ id, show }: { id: string; show: boolean }) =>
      lookUpIfLost(
        send(walletID, id, show).then(() => true),
        async () => {
          const { data } = await fetchCollections(walletID, { collection_id: id, is_shown: show });
          return data.data.collections.length > 0 || undefined;
        },
      ),
    onSuccess: leave,
    onSettled: () => {
      for (const key of [
        RetailQueryKeys.WEB3WALLET_NFT_COLLECTION_LIST_QUERY_KEY,
        RetailQueryKeys.WEB3WALLET_NFT_LIST_QUERY_KEY,
        RetailQueryKeys.WEB3WALLET_NFT_COLLECTION_DETAIL_QUERY_KEY,
        RetailQueryKeys.WEB3WALLET_NFT_DETAIL_QUERY_KEY,
      ])
        void client.invalidateQueries({ queryKey: [key, walletID] });
    },
  });
}
