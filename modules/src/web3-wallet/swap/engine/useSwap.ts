import { useW3WStore } from 'modules/web3-wallet/core/public';
import i18n from 'packages/i18n';
import { type MoneyOutcome, useMoneySteps } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import type { Prepared } from './api';
import { watchApproval } from './approvalWatch';
import { approvalOf, inProgressText, type SwapParams, swapOf, web3Swap, web3SwapApproval } from './moves';
import { isOnChain } from './quotes';

const swapsUnderWay = () => useW3WStore.getState().Swap;

/** Says that a swap is on its way; what comes of it stands in the history. */
export function tellSwapInProgress({ inTokenToken, outTokenToken }: SwapParams): void {
  SnackbarService.show({
    description: inProgressText({ inSymbol: inTokenToken.symbol, outSymbol: outTokenToken.symbol }),
    actionText: i18n.t('web3.swap.status.swap_in_progress.cta'),
    duration: 4000,
  });
}

/** The mark that a permission has left for its token names the swap from here on. */
export function markSwap({ inTokenToken: { id } }: SwapParams, transactionId?: string): void {
  const { getTxSwapInProgress, setTxSwapInProgress } = swapsUnderWay();
  if (!transactionId || getTxSwapInProgress(id)) setTxSwapInProgress({ tokenId: id, transactionId });
}

/**
 * Swaps one token for another at a press. Where `approvalFee` asks for a permission first, that is what is signed, and the
 * swap follows by itself.
 */
export function useSwap() {
  const { press, isBusy } = useMoneySteps(
    async (send, params: SwapParams): Promise<MoneyOutcome<Prepared>> => {
      const { blockchain, inTokenToken, outTokenToken, approvalFee } = params;
      const wallet = useW3WStore.getState().W3WID.walletID;
      const approval = approvalOf(params, wallet);
      const swap = approvalFee ? undefined : swapOf(params, wallet);
      if (!isOnChain(blockchain, inTokenToken, outTokenToken)) return { is: 'left' };
      if (approval) return send(web3SwapApproval, approval);
      return swap ? send(web3Swap, swap) : { is: 'left' };
    },
    {
      isRepeatable: true,
      onDone: (params, { dovra_transaction_id: transactionId }) => {
        if (!params.approvalFee) return markSwap(params, transactionId);
        const approval = { transactionId, swapParams: params };
        swapsUnderWay().setTxSwapApprovalInProgress(approval);
        void watchApproval(approval);
      },
    },
  );

  const swap = async (params: SwapParams) => {
    const outcome = await press(params);
    if (outcome.is === 'done' && !params.approvalFee) tellSwapInProgress(params);
    if (outcome.is === 'refused') markSwap(params);
    return outcome;
  };
  return { swap, isBusy };
}
