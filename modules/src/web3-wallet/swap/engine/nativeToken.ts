/*
 * Finds a chain's own coin for the signed-in wallet by asking the swap token list for the coin's
 * name and picking the entry flagged as native.
 */
import { useAuthW3W, useWeb3Fetch, type W3WBlockchain } from 'modules/web3-wallet/core/public';
import { RetailQueryKeys, useLoneQuery } from 'packages/network';
import { getSwapTokens } from './api';

/** A chain's own coin, with what the wallet has of it; null where the exchange knows none. */
export function useGetSwapNativeToken({ id, native_token }: Pick<W3WBlockchain, 'id' | 'native_token'>) {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const fetchTokens = useWeb3Fetch(getSwapTokens);
  const query = native_token?.name ?? '';
  return useLoneQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_SWAP_TOKEN_LIST_QUERY_KEY, walletID, id, query, 'in'],
    queryFn: async () => {
      const { tokens } = (await fetchTokens({ blockchainId: id, query, type: 'in', wallet_id: walletID })).data.data;
      // A search by name may bring other tokens too, so the flag decides. Null stands for none, as
      // a query must not resolve to undefined.
      return tokens.find(({ is_native_token }) => is_native_token) ?? null;
    },
    enabled: isW3WAuthenticated,
    staleTime: 0,
  });
}
