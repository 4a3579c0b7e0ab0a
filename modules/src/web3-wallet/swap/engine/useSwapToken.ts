import { useAuthW3W, useWeb3Fetch, type W3WBlockchain } from 'modules/web3-wallet/core/public';
import { RetailQueryKeys, useLoneQuery } from 'packages/network';
import { getSwapTokens, type SwapSide, type W3WSwapToken } from '../tokens/swapTokens';

/** By what the exchange is asked for a token, and how it is told from others that bear its name. */
export type WantedToken = { query: string; isIt: (token: W3WSwapToken) => boolean };

type Chain = Pick<W3WBlockchain, 'id' | 'native_token'>;

/** A chain's own coin. */
export const coinOf = ({ native_token }: Chain): WantedToken => ({
  query: native_token?.name ?? '',
  isIt: ({ is_native_token }) => is_native_token,
});

/** A token as it is now, with what the wallet has of it; null where the exchange doesn't know it. */
export function useSwapToken(chain?: Chain, type: SwapSide = 'in', wanted?: WantedToken) {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const fetchTokens = useWeb3Fetch(getSwapTokens);
  const blockchainId = chain?.id ?? '';
  const query = wanted?.query ?? '';
  return useLoneQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_SWAP_TOKEN_LIST_QUERY_KEY, walletID, blockchainId, query, type],
    queryFn: async () =>
      (await fetchTokens({ blockchainId, query, type, page: 1, wallet_id: walletID })).data.data.tokens,
    select: (tokens) => (wanted && tokens.find(wanted.isIt)) ?? null,
    enabled: isW3WAuthenticated && chain !== undefined && wanted !== undefined,
    staleTime: 0,
  });
}

export const useGetSwapNativeToken = (chain: Chain) => useSwapToken(chain, 'in', coinOf(chain));
