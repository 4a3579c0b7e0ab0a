import {
  getTransactionDetail,
  K_W3W_TRANSACTION_TYPE_SEND_NFT,
  useQueryTransactionHistory,
  useWeb3Fetch,
  type W3WHistoryItem,
} from 'modules/web3-wallet/core/public';
import { combineQueries, hasNoAnswer, type QueryState, RetailQueryKeys, useQuery } from 'packages/network';
import { latestRecipients } from './latestRecipients';
import { chainOf, type ToSend } from './useChooseRecipient';
import { useDepositAddress } from './useDovraWallet';

const getQuietly = (id: string) => ({ ...getTransactionDetail(id), showSnackbarOnError: false });

/**
 * Finds the sends out of one collection in a history with NFTs. Anybody can make another, whose contract tells of sends
 * that never were; and the history doesn't say which collection it speaks of.
 */
function useSendsOf(collectionId: string | undefined, history: QueryState<W3WHistoryItem[]>) {
  const fetchDetail = useWeb3Fetch(getQuietly);
  const sends = history.data?.filter((each) => each.transaction.transaction_type === K_W3W_TRANSACTION_TYPE_SEND_NFT);
  const ids = sends?.map(({ transaction }) => transaction.id) ?? [];
  const collections = useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_TRANSACTION_DETAIL_QUERY_KEY, 'collections', ids],
    queryFn: () =>
      Promise.all(
        ids.map(async (id) => {
          const { chain_evm, chain_sol } = (await fetchDetail(id)).data.data;
          return (chain_evm?.evm_nft ?? chain_sol?.sol_nft)?.nft_token?.collection?.id;
        }),
      ),
    enabled: collectionId !== undefined && sends !== undefined,
  });
  if (!collectionId) return history;
  return combineQueries([{ ...history, data: sends }, collections], (all, known) =>
    all.filter((_, index) => known[index] === collectionId),
  );
}

/** To whom the customer has sent the like of it. */
export function useLatestRecipients(what: ToSend): QueryState<string[]> {
  const token = 'token' in what ? what.token : undefined;
  const history = useQueryTransactionHistory({ token_id: token?.id });
  const sends = useSendsOf('nft' in what ? what.nft.collection.id : undefined, history);
  const deposit = useDepositAddress(token);
  // The list waits for it: a row that goes away again would move another one below the finger.
  const own = hasNoAnswer(deposit) ? { data: null, isError: false } : deposit;
  const about = { isNFT: !token, chainType: chainOf(what).chain_type };
  return combineQueries([sends, own], (all, known) => latestRecipients(all, { ...about, ownAddress: known?.address }));
}
