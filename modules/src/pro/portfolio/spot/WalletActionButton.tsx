/*
 * Offers deposit, withdrawal, transfer and history as one bar of buttons. The first two open a
 * bottom sheet over the wallet, the others lead to another screen. Deposit, withdrawal and history
 * are switched off when their feature entry is not allowed; transfer carries no such condition
 * here.
 */
import { useFundManagement, useIsFeatureEntryAllowed } from 'modules/pro/core/public';
import { PRO_WALLET_TEST_IDS as ids } from 'modules/pro/shared/public';
import { ActionBar } from 'modules/pro/shared/wallet/public';
import { FiatDepositBottomSheet, FiatWithdrawalBottomSheet } from 'modules/pro/trade/public';
import { useTranslation } from 'packages/i18n';
import { Deposit } from 'packages/icons/Deposit';
import { Switch } from 'packages/icons/Switch';
import { TransactionHistory } from 'packages/icons/TransactionHistory';
import { Withdraw } from 'packages/icons/Withdraw';
import { navigationService } from 'packages/navigation';
import { BottomSheetService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_CLICK_TRANSFER_BUTTON_PRO } from 'packages/tracking/events';

/**
 * Called while rendering, this only builds the press handler; the sheet is shown when that handler
 * runs. The sheet gets nothing but `close`, and the type asks that whatever is passed takes the
 * same props as the deposit sheet.
 */
const ask = (Sheet: typeof FiatDepositBottomSheet) => () =>
  void BottomSheetService.show({ renderContent: ({ close }) => <Sheet close={close} /> });

/** The ways of money into the spot wallet and out of it. */
export function WalletActionButton() {
  const { t } = useTranslation();
  // Gives a function and not a flag, so one hook call answers for several features by name.
  const isAllowed = useIsFeatureEntryAllowed();
  const { logEvent } = useTracking();
  const { navigateToTransferAsset } = useFundManagement();
  return (
    <ActionBar
      actions={[
        {
          Icon: Deposit,
          title: t('wallet_card.button.deposit'),
          isOff: !isAllowed('deposit'),
          onPress: ask(FiatDepositBottomSheet),
          testID: ids.btnReceive,
        },
        {
          Icon: Withdraw,
          title: t('wallet_card.button.withdraw'),
          isOff: !isAllowed('withdraw'),
          onPress: ask(FiatWithdrawalBottomSheet),
          testID: ids.btnSend,
        },
        {
          Icon: Switch,
          title: t('pro.home.button.transfer'),
          // The event is logged before the screen is left. Deposit and withdrawal log nothing at
          // this point.
          onPress: () => {
            logEvent(K_TRACKING_CLICK_TRANSFER_BUTTON_PRO);
            navigateToTransferAsset();
          },
          testID: ids.btnTransfer,
        },
        {
          Icon: TransactionHistory,
          title: t('pro.button.history'),
          isOff: !isAllowed('history'),
          isForOwn: true,
          // The promise of the navigation is dropped on purpose with `void`, as nothing here waits
          // for it.
          onPress: () => void navigationService.push('HistoryScreen'),
          testID: ids.btnHistory,
        },
      ]}
    />
  );
}
