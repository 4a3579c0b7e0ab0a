import { type Prepared, useW3WStore } from 'modules/web3-wallet/core/public';
import { useQueryExperiment } from 'packages/experiments';
import { type MoneyOutcome, useMoneySteps } from 'packages/network';
import { useApprovalNotices, watchApproval } from './approvalWatch';
import { type SwapParams, swapOf, web3Swap } from './moves';
import { approvalOf, usualWatch, web3SwapApproval } from './permission';
import { markSwap, tellSwapInProgress } from './progress';
import { isOnChain } from './quotes';

function useWatchSettings(): typeof usualWatch {
  const { data } = useQueryExperiment('web3-swap-approval-configuration');
  const { interval, numberOfCalls } = (data?.payload ?? {}) as Partial<typeof usualWatch>;
  return { interval: interval ?? usualWatch.interval, numberOfCalls: numberOfCalls ?? usualWatch.numberOfCalls };
}

/** `onMoved` is for a form on a page that stays, such as a sheet above one. */
type Options = { onMoved?: () => void };

/**
 * Swaps one token for another at a press, by what `useSwapQuote` has shown: see `SwapParams`. Where `approvalFee` asks for a permission first, that is what is signed, and the
 * swap follows by itself.
 */
export function useSwap({ onMoved }: Options = {}) {
  const settings = useWatchSettings();
  const { press, isBusy } = useMoneySteps(
    async (send, params: SwapParams): Promise<MoneyOutcome<Prepared>> => {
      const { blockchain, inTokenToken, outTokenToken } = params;
      if (!isOnChain(blockchain, inTokenToken, outTokenToken)) return { is: 'left' };
      const wallet = useW3WStore.getState().W3WID.walletID;
      const approval = approvalOf(params, wallet);
      if (approval) return send(web3SwapApproval, approval);
      const swap = swapOf(params, wallet);
      return swap ? send(web3Swap, swap) : { is: 'left' };
    },
    {
      onMoved,
      onDone: (swapParams, made) => {
        const { dovra_transaction_id: transactionId } = made;
        const { txSwapApprovalInProgress: last, setTxSwapApprovalInProgress } = useW3WStore.getState().Swap;
        if (!swapParams.approvalFee) {
          // That an earlier one wasn't swapped must not stand beside this success.
          const stands = last && useApprovalNotices.getState()[last.transactionId]?.is;
          if (stands !== 'waiting') setTxSwapApprovalInProgress();
          return markSwap(swapParams, transactionId);
        }
        setTxSwapApprovalInProgress({ transactionId, swapParams });
        void watchApproval(made, swapParams, settings);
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
