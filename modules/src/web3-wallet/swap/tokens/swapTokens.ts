import {
  blockchain,
  nextPage,
  pagination,
  token,
  useAuthW3W,
  useWeb3Fetch,
  web3Request,
} from 'modules/web3-wallet/core/public';
import { onceBy, pathPart, RetailQueryKeys, useInfiniteQuery } from 'packages/network';
import { type Formed, flag, or, text } from 'packages/network/form';
import { bn } from 'packages/utils/bn';
import { mayBeKey } from 'packages/utils/mayBeKey';

const swapToken = {
  ...token,
  // It is found on one network, whose name stands beside it already.
  blockchain: { ...blockchain, name: or(text, '') },
  /** The exchange has looked at it. Anybody can make a token that bears a known name. */
  is_swap_verified: flag,
};
export type W3WSwapToken = Formed<typeof swapToken>;

export type SwapSide = 'in' | 'out';
type Search = { blockchainId: string; query: string; type: SwapSide };

const PAGE = 50;
const SHORTEST = 3;

export const getSwapTokens = ({ blockchainId, ...search }: Search & { page: number; wallet_id: string }) =>
  web3Request({
    url: `/v3/web3wallet/swap/blockchains/${pathPart(blockchainId)}/tokens`,
    params: { limit: PAGE, price_currency: 'IDR', ...search },
    showSnackbarOnError: false,
    answer: { data: { tokens: [swapToken], pagination } },
  });

const keyOf = ({ id }: W3WSwapToken) => id;
const join = ({ pages }: { pages: { tokens: W3WSwapToken[] }[] }) => onceBy(keyOf)(pages.map(({ tokens }) => tokens));

/** What is searched for: nobody means a single letter, and the list of all tokens stays until there are more. */
export const asQuery = (search: string) => (search.trim().length < SHORTEST ? '' : search.trim());

const nothing = { tokens: [], pagination: { page: 0, total_pages: 0 } };

/** What can be spent on a network, or bought there, page by page. */
export function useInfiniteQuerySwapTokenList({ blockchainId, query, type }: Search) {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const fetchTokens = useWeb3Fetch(getSwapTokens);
  return useInfiniteQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_SWAP_TOKEN_LIST_QUERY_KEY, walletID, type, blockchainId, query],
    queryFn: async ({ pageParam }) =>
      mayBeKey(query)
        ? nothing
        : (await fetchTokens({ blockchainId, query, type, page: pageParam, wallet_id: walletID })).data.data,
    initialPageParam: 0,
    getNextPageParam: (last) => nextPage(last),
    select: join,
    enabled: isW3WAuthenticated && blockchainId !== '',
  });
}

type SwapTokenSection = { key: 'own' | 'all' | 'found'; data: W3WSwapToken[] };

/** The exchange tells first of what the wallet holds. What is found by a search stands in one list. */
export function sectionsOf(tokens: W3WSwapToken[], query: string): SwapTokenSection[] {
  if (!tokens.length) return [];
  if (query) return [{ key: 'found', data: tokens }];
  const firstOther = tokens.findIndex(({ balance }) => !bn(balance ?? 0).gt(0));
  const count = firstOther < 0 ? tokens.length : firstOther;
  const all: SwapTokenSection = { key: 'all', data: tokens.slice(count) };
  return count ? [{ key: 'own', data: tokens.slice(0, count) }, all] : [all];
}
