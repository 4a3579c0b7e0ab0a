import { pathPart, RetailQueryKeys, useQuery } from 'packages/network';
import { mayBeKey } from 'packages/utils/mayBeKey';
import type { ScreenerFilterSortBy, ScreenerFilterSortType } from '../constants';
import { blockchain, screenerToken } from '../records';
import { useWeb3Fetch, web3Request } from '../session/requests';
import { useAuthW3W } from '../session/useAuthW3W';

/** While its page is in view. */
export const SCREENER_POLL_MS = 30_000;
/** With fewer letters a search would find nearly every token. */
export const SCREENER_SEARCH_LENGTH = 3;

const tokens = { data: { tokens: [screenerToken] } };

const getBlockchains = () =>
  web3Request({ url: '/v3/web3wallet/screener/blockchains', answer: { data: { blockchains: [blockchain] } } });
const getTrending = (blockchain_id: string) =>
  web3Request({ url: '/v3/web3wallet/screener/trending-list', params: { blockchain_id }, answer: tokens });

type Search = {
  /** Empty for all networks. */
  blockchainId: string;
  /** As typed, blanks included. */
  query: string;
  sortBy: ScreenerFilterSortBy;
  sortType: ScreenerFilterSortType;
};

const getFound = ({ blockchainId, query, sortBy, sortType }: Search) =>
  web3Request({
    url: `/v3/web3wallet/screener/blockchains/${pathPart(blockchainId || 'all_network')}/tokens`,
    params: { query, sort_by: sortBy, sort_type: sortType },
    showSnackbarOnError: false,
    answer: tokens,
  });

/** The networks on whose tokens the exchange has an eye, in the order in which it shows them. */
export function useQueryScreenerBlockchains() {
  const { isW3WAuthenticated } = useAuthW3W();
  const fetchBlockchains = useWeb3Fetch(getBlockchains);
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_SCREENER_BLOCKCHAINS_QUERY_KEY],
    queryFn: async () => (await fetchBlockchains()).data.data.blockchains,
    enabled: isW3WAuthenticated,
  });
}

/** What is in demand on a network; nothing is asked before one is chosen. */
export function useQueryScreenerTrendingTokenList(blockchainId = '') {
  const { isW3WAuthenticated } = useAuthW3W();
  const fetchTrending = useWeb3Fetch(getTrending);
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_SCREENER_TRENDING_TOKEN_LIST_QUERY_KEY, blockchainId],
    queryFn: async () => (await fetchTrending(blockchainId)).data.data.tokens,
    enabled: isW3WAuthenticated && blockchainId !== '',
    refetchInterval: SCREENER_POLL_MS,
  });
}

/** What a search finds. Each text, network and order has an answer of its own. */
export function useQueryScreenerTokenList(search: Search) {
  const { isW3WAuthenticated } = useAuthW3W();
  const fetchFound = useWeb3Fetch(getFound);
  const { blockchainId, query, sortBy, sortType } = search;
  const isLongEnough = query.length >= SCREENER_SEARCH_LENGTH;
  return useQuery({
    queryKey: [
      RetailQueryKeys.WEB3WALLET_SCREENER_TOKEN_LIST_QUERY_KEY,
      blockchainId,
      sortBy,
      sortType,
      isLongEnough ? query : '',
    ],
    queryFn: async () => (mayBeKey(query) ? [] : (await fetchFound(search)).data.data.tokens),
    enabled: isW3WAuthenticated && isLongEnough,
    // What was found before shows at once, and is looked for again.
    staleTime: 0,
  });
}
