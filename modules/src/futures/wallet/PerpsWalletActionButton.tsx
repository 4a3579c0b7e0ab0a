/*
 * Offers three ways on from the futures wallet: a transfer, the history of transfers and the
 * futures orders. They are handed as data to the shared ActionBar, which gets the guarded
 * touchable of futures to draw them with. Only the two histories can be switched off by the
 * feature check.
 */
import { useFundManagement, useIsFeatureEntryAllowed } from 'modules/pro/core/public';
import { ActionBar } from 'modules/pro/shared/wallet/public';
import { useTranslation } from 'packages/i18n';
import { OrderList } from 'packages/icons/OrderList';
import { Switch } from 'packages/icons/Switch';
import { TransactionHistory } from 'packages/icons/TransactionHistory';
import { navigationService } from 'packages/navigation';
import { PerpsGuardedTouchableItem } from '../guard/PerpsGuardedTouchableItem';

/** The way into the futures wallet, and what has happened there. */
export function PerpsWalletActionButton() {
  const { t } = useTranslation();
  // A function that is asked by feature name; isOff takes the opposite of its answer.
  const isAllowed = useIsFeatureEntryAllowed();
  const { navigateToTransferAssetFromPerps } = useFundManagement();
  return (
    <ActionBar
      Touchable={PerpsGuardedTouchableItem}
      actions={[
        {
          Icon: Switch,
          title: t('pro.home.button.transfer'),
          onPress: navigateToTransferAssetFromPerps,
          testID: 'btn-transfer',
        },
        {
          Icon: TransactionHistory,
          title: t('pro.button.history'),
          isOff: !isAllowed('history'),
          isForOwn: true,
          // The tab makes the shared history open at transfers.
          onPress: () => void navigationService.push('HistoryScreen', { tab: 'transfer' }),
          testID: 'btn-history',
        },
        {
          Icon: OrderList,
          title: t('pro.orders.menu'),
          isOff: !isAllowed('orders'),
          isForOwn: true,
          // Futures orders have a screen of their own, so no tab is passed.
          onPress: () => void navigationService.push('PerpsHistoryScreen'),
          testID: 'btn-orders',
        },
      ]}
    />
  );
}
