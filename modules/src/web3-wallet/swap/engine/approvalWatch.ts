import {
  K_TRACKING_DOVRA_WEB3_SWAP_TRANSACTION_FAILED,
  type Prepared,
  useW3WStore,
} from 'modules/web3-wallet/core/public';
import { explain, moveInTurn, sameCustomer } from 'packages/network';
import { app } from 'packages/network/call/app';
import { customerStore } from 'packages/storage';
import { create } from 'zustand';
import { renewAgreement } from './agreement';
import { type SwapParams, swapOf, web3Swap } from './moves';
import { approvalOf, endOfPermission, rememberPermission, tellOfLostSwap, usualWatch } from './permission';
import { markSwap, tellSwapInProgress, trackSwap } from './progress';

export type ApprovalNotice =
  | { is: 'waiting' }
  /** Another message tells of the swap, or the customer has taken the permission back. */
  | { is: 'over' }
  /** The permission isn't through yet, and nobody waits for it any longer. */
  | { is: 'unfinished' }
  /** The customer has agreed to a better price, or the permission isn't there. Nothing was swapped. */
  | { is: 'changed' }
  | { is: 'failed'; reason?: string };

/** How each permission stands whose swap is to follow, by the permission's transaction. */
export const useApprovalNotices = customerStore(create<Record<string, ApprovalNotice>>(() => ({})));

/**
 * Waits until a permission is through, and then swaps, once. It goes on whatever page the customer is on. When they have
 * logged out, nothing is swapped any more, and they read so when they are back. Several can be under way, each for its own
 * swap and wallet.
 */
export async function watchApproval(made: Prepared, swapParams: SwapParams, settings = usualWatch): Promise<void> {
  const { dovra_transaction_id: transactionId } = made;
  if (useApprovalNotices.getState()[transactionId]) return;
  const customer = sameCustomer();
  const wallet = useW3WStore.getState().W3WID.walletID;
  const tell = (notice: ApprovalNotice) => useApprovalNotices.setState({ [transactionId]: notice });
  const permission = approvalOf(swapParams, wallet);
  const forget = permission && rememberPermission(permission, made);
  const fail = (notice: ApprovalNotice) => {
    forget?.();
    tell(notice);
    // There is room for one on the page: what has gone wrong takes the place of what still waits.
    useW3WStore.getState().Swap.setTxSwapApprovalInProgress({ transactionId, swapParams });
    markSwap(swapParams);
    app().tracking.logEvent(K_TRACKING_DOVRA_WEB3_SWAP_TRANSACTION_FAILED);
  };

  const tellThatLost = async () => {
    forget?.();
    if (permission) await tellOfLostSwap(permission, made, customer);
  };

  tell({ is: 'waiting' });
  const end = await endOfPermission(transactionId, settings);
  if (end === 'left' || !(await customer.hasStayed())) return tellThatLost();
  if (end === 'canceled') {
    forget?.();
    markSwap(swapParams);
    return tell({ is: 'over' });
  }
  if (end !== 'through') return fail({ is: end ?? 'unfinished' });

  try {
    let renewed: SwapParams | undefined;
    const outcome = await moveInTurn(web3Swap, async () => {
      renewed = await renewAgreement({ ...swapParams, approvalFee: undefined }, wallet);
      // From here on the swap itself is remembered.
      forget?.();
      return renewed && swapOf(renewed, wallet);
    });
    // What has been sent is followed up by itself.
    if (!(await customer.hasStayed())) return outcome.is === 'left' ? tellThatLost() : undefined;
    if (outcome.is === 'refused') return fail({ is: 'failed', reason: explain(outcome.error) });
    if (outcome.is === 'left' || !renewed) return fail({ is: 'changed' });
    tell({ is: 'over' });
    // The history tells of it in the end; the permission's own mark would stay for good.
    if (outcome.is === 'unknown') return markSwap(renewed);
    const { dovra_transaction_id: id } = outcome.data;
    markSwap(renewed, id);
    tellSwapInProgress(renewed);
    trackSwap(renewed, id);
  } catch (error) {
    if (!(await customer.hasStayed())) return tellThatLost();
    fail({ is: 'failed', reason: explain(error) });
  }
}
