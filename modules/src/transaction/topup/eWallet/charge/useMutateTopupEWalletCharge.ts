import { navigationService } from 'packages/navigation';
import { useMoneyRequest } from 'packages/network';
import { K_TRACKING_DOVRA_REVENUE_TYPE_DEPOSIT, useTracking } from 'packages/tracking';
import { chargeEWallet, type EWalletCharge } from '../api';

/** Asks an e-wallet for the money. Whoever calls a payment off may ask again, on the same screen. */
export function useMutateTopupEWalletCharge() {
  const tracking = useTracking();
  const { press, isBusy } = useMoneyRequest(
    (charge: EWalletCharge) => ({
      request: chargeEWallet(charge),
      showList: () => navigationService.reset('TransactionHistoryScreen'),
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
