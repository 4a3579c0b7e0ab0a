import {
  getTransactionDetail,
  K_W3W_TRANSACTION_TYPE_SWAP,
  mapStatus,
  useW3WStore,
  useWeb3Fetch,
} from 'modules/web3-wallet/core/public';
import { RetailQueryKeys, silently, useLoneQuery } from 'packages/network';
import { useEffect } from 'react';

const POLL_MS = 10_000;
const getQuietly = (id: string) => silently(getTransactionDetail(id));

/** Whether an earlier swap of a token is still under way, or the permission that one waits for. */
export function useIsLastSwapUnderWay(tokenId = ''): boolean {
  const transactionId = useW3WStore(({ Swap }) => Swap.txSwapInProgressMap.get(tokenId));
  const fetchDetail = useWeb3Fetch(getQuietly);
  const { data } = useLoneQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_TRANSACTION_DETAIL_QUERY_KEY, transactionId, 'swap'],
    queryFn: async () => {
      const answer = await fetchDetail(transactionId!);
      return answer === true ? null : answer.data.data;
    },
    enabled: transactionId !== undefined,
    refetchInterval: POLL_MS,
  });
  const { isCompleted, isFailed, isCancelled } = mapStatus(data?.status ?? '');
  // The swap that follows a permission leaves a mark of its own.
  const isSwap = data?.chain_evm?.transaction_type === K_W3W_TRANSACTION_TYPE_SWAP;
  const isOver = isFailed || isCancelled || (isCompleted && isSwap);
  useEffect(() => {
    const { getTxSwapInProgress, setTxSwapInProgress } = useW3WStore.getState().Swap;
    if (isOver && getTxSwapInProgress(tokenId) === transactionId) setTxSwapInProgress({ tokenId });
  }, [isOver, tokenId, transactionId]);
  return transactionId !== undefined && !isOver;
}
