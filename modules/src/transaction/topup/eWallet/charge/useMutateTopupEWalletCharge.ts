import { navigationService } from 'packages/navigation';
import { endTask } from 'packages/navigation/endTask';
import { useMoneyRequest } from 'packages/network';
import { K_TRACKING_DOVRA_REVENUE_TYPE_DEPOSIT, useTracking } from 'packages/tracking';
import { chargeEWallet, type EWalletCharge } from '../api';

/** The e-wallet may ask for the money all the same: nobody is to go back and ask it a second time unseen. */
export function leaveForHistory() {
  void endTask();
  return navigationService.reset('TransactionHistoryScreen');
}

/** Asks an e-wallet for the money. Whoever calls a payment off may ask again, on the same screen. */
export function useMutateTopupEWalletCharge() {
  const tracking = useTracking();
  const { press, isBusy } = useMoneyRequest(
    (charge: EWalletCharge) => ({
      request: chargeEWallet(charge),
      showList: leaveForHistory,
    }),
    { isRepeatable: true },
  );
  return {
    isBusy,
    press: async (charge: EWalletCharge) => {
      const outcome = await press(charge);
      if (outcome.is === 'done') {
        tracking.revenue({
          amount: Number(charge.amount),
          productId: charge.type,
          properties: { type: K_TRACKING_DOVRA_REVENUE_TYPE_DEPOSIT },
        });
      }
      return outcome;
    },
  };
}
