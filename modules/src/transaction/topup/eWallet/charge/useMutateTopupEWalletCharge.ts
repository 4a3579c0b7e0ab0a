import { formatRupiah } from 'modules/coins/public';
import i18n from 'packages/i18n';
import { type MoneyMove, useMoneyRequest } from 'packages/network';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_REVENUE_TYPE_DEPOSIT } from 'packages/tracking/events';
import { chargeEWallet, type EWalletCharge } from '../api';

/** Moves nothing by itself: the customer says yes once more in the e-wallet. */
const charging: MoneyMove<EWalletCharge, { data: { invoice_id: string } }> = {
  what: ({ amount }) => i18n.t('money.deposit.label', { amount: formatRupiah(amount) }),
  request: chargeEWallet,
  list: () => ({ name: 'TransactionHistoryScreen' }),
};

/** Asks an e-wallet for the money. Whoever calls a payment off may ask again, on the same screen. */
export function useMutateTopupEWalletCharge() {
  const tracking = useTracking();
  return useMoneyRequest(charging, {
    isRepeatable: true,
    onDone: ({ amount, type }) =>
      tracking.revenue({
        amount: Number(amount),
        productId: type,
        properties: { type: K_TRACKING_DOVRA_REVENUE_TYPE_DEPOSIT },
      }),
  });
}
