import { type Prepared, useW3WStore } from 'modules/web3-wallet/core/public';
import { useQueryExperiment } from 'packages/experiments';
import { type MoneyOutcome, useMoneySteps } from 'packages/network';
import { type WatchSettings, watchApproval } from './approvalWatch';
import { approvalOf, type SwapParams, swapOf, web3Swap, web3SwapApproval } from './moves';
import { markSwap, tellSwapInProgress } from './progress';
import { isOnChain } from './quotes';

/** How often, and how many times, somebody looks whether a permission is through. */
function useWatchSettings(): WatchSettings {
  const { data } = useQueryExperiment('web3-swap-approval-configuration');
  const { interval, numberOfCalls } = (data?.payload ?? {}) as Partial<WatchSettings>;
  return { interval: interval ?? 4000, numberOfCalls: numberOfCalls ?? 10 };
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
      onDone: (swapParams, { dovra_transaction_id: transactionId }) => {
        if (!swapParams.approvalFee) return markSwap(swapParams, transactionId);
        const approval = { transactionId, swapParams };
        useW3WStore.getState().Swap.setTxSwapApprovalInProgress(approval);
        void watchApproval(approval, settings);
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
