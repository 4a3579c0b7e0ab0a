/*
 * Asks the exchange for the networks and narrows them to those that can be used now. The answer is
 * cached whole for each wallet, and the choice is made afterwards, on reading.
 */
import { combineQueries, type QueryState, RetailQueryKeys, useQuery } from 'packages/network';
import { ChainType } from '../constants';
import { blockchain, type W3WBlockchain } from '../records';
import { useWeb3Fetch, web3Request } from '../session/requests';
import { useAuthW3W } from '../session/useAuthW3W';
import { useIsSolanaEnabled } from '../switches';

export const getBlockchains = () =>
  web3Request({ url: '/v3/web3wallet/blockchains', answer: { data: { blockchains: [blockchain] } } });

/** The networks of the web3 wallet, in the exchange's order. */
export function useQueryBlockchains({ isNFTBlockchains = false } = {}): QueryState<W3WBlockchain[]> {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const fetchBlockchains = useWeb3Fetch(getBlockchains);
  const query = useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_BLOCKCHAINS_QUERY_KEY, walletID],
    queryFn: async () => (await fetchBlockchains()).data.data.blockchains,
    enabled: isW3WAuthenticated,
  });
  // Since neither condition shapes the request, both kinds of caller share one cached answer, and
  // a change of the Solana switch needs no new one. With `isNFTBlockchains` false the second
  // filter lets everything through.
  return combineQueries([query, useIsSolanaEnabled()], (all, isSolanaEnabled) =>
    all
      .filter(({ chain_type }) => isSolanaEnabled || chain_type !== ChainType.solana)
      .filter(({ is_supports_nft }) => is_supports_nft || !isNFTBlockchains),
  );
}
