import { getTransaction } from 'modules/records/public';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { navigationService } from 'packages/navigation';
import { type FetchConfig, useMoneyRequest } from 'packages/network';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_CANCEL_UNSTAKE } from 'packages/tracking/events';

const cancelUnstake = (transactionId: string): FetchConfig => ({
  method: 'PUT',
  url: `/v2/staking/unstake/${encodeURIComponent(transactionId)}/cancel`,
});

/** Puts coins that are on their way back to work again; the staking page shows them. */
export function useCancelUnstake() {
  const { logEvent } = useTracking();
  const { press } = useMoneyRequest((transactionId: string) => ({
    request: cancelUnstake(transactionId),
    lookUp: async (ask) => {
      const { status } = (await ask(getTransaction(transactionId))).data.payload;
      return status === 'canceled' ? {} : undefined;
    },
    showList: () => navigationService.reset('TransactionHistoryScreen'),
  }));
  return async (transactionId: string) => {
    const outcome = await coverWhile(() => press(transactionId));
    if (outcome.is !== 'done') return;
    logEvent(K_TRACKING_DOVRA_CANCEL_UNSTAKE, { transactionId });
    await navigationService.resetWithHomeScreen('DovraStakingDetailScreen');
  };
}
