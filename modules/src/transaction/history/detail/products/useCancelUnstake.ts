/*
 * Cancels an unstake as a money move: one object describes the request, how to look up its result
 * and where to find it listed. The hook runs that move under a cover, logs it once done and then
 * resets navigation to the staking page.
 */
import { getTransaction } from 'modules/records/public';
import { coverWhile } from 'packages/components/popup/coverWhile';
import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { type FetchConfig, type MoneyMove, useMoneyRequest } from 'packages/network';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_CANCEL_UNSTAKE } from 'packages/tracking/events';

const cancelUnstake = (transactionId: string): FetchConfig => ({
  method: 'PUT',
  url: `/v2/staking/unstake/${encodeURIComponent(transactionId)}/cancel`,
});

const unstakeCancellation: MoneyMove<string, unknown> = {
  // A function, so the text is translated when it is asked for and not when the module loads. No
  // hook can be used out here.
  what: () => i18n.t('money.unstake_cancel.label'),
  request: cancelUnstake,
  // Reads the transaction anew and gives an object only if it is 'canceled'; any other status
  // gives undefined.
  lookUp: async (transactionId, ask) =>
    (await ask(getTransaction(transactionId))).data.payload.status === 'canceled' ? {} : undefined,
  list: () => ({ name: 'TransactionHistoryScreen' }),
};

/** Puts coins that are on their way back to work again; the staking page shows them. */
export function useCancelUnstake() {
  const { logEvent } = useTracking();
  const { press } = useMoneyRequest(unstakeCancellation, {
    onDone: (transactionId) => logEvent(K_TRACKING_DOVRA_CANCEL_UNSTAKE, { transactionId }),
  });
  return async (transactionId: string) => {
    const outcome = await coverWhile(() => press(transactionId));
    // Any outcome but 'done' leaves the customer on the screen where they pressed.
    if (outcome.is === 'done') await navigationService.resetWithHomeScreen('DovraStakingDetailScreen');
  };
}
