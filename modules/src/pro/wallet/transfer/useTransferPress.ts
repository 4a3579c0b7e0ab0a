/*
 * Carries out a press on the transfer button: checks the form, sends the money request and
 * replaces the page with the receipt. The caller passes in the available amount, while everything
 * else comes from the form. The first check that fails ends the press before anything is sent.
 * Once a transfer is done, `onDone` tells `ownTransfer` of it and brings back the liquidation
 * warning where margin has moved.
 */
import { K_KYC_RENEWAL_PERMISSION_SEND, useEKYCRenewal } from 'modules/identity/public';
import {
  K_STORAGE_HAS_CLOSED_LIQUIDATION_ALERT_FLAG_KEY,
  K_TRACKING_CLICK_INITIATE_TRANSFER_BUTTON_PRO,
} from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { ProProductFeatureControl, useFeatureControl } from 'packages/navigation/featureControl';
import { useMoneyRequest } from 'packages/network';
import { defaultKVStore } from 'packages/storage';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import type { Decimal } from 'packages/utils/bn';
import { isInMaintenance } from './assets';
import { type OwnTransfer, ownTransfer } from './ownTransfer';
import { openTransferMaintenance } from './sheets';
import type { TransferForm } from './useTransferForm';
import { ownWallets } from './wallets';

/** There is more margin now, or less: whoever had closed the warning about it is to see it again. */
function warnAgain({ source, destination }: OwnTransfer): void {
  // Two different wallets without RETAIL can only be PRO and PERPS, so the flag is reset for that
  // pair alone, in both directions.
  if (source === 'RETAIL' || destination === 'RETAIL') return;
  defaultKVStore.set(K_STORAGE_HAS_CLOSED_LIQUIDATION_ALERT_FLAG_KEY, false);
}

/** Sends what the form says, if it can go, and leads to the receipt. */
export function useTransferPress({ sides: { source, destination }, asset, amount, entry }: TransferForm) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { getFeatureStatus } = useFeatureControl();
  const { isPermissionGranted } = useEKYCRenewal();
  const { press, isBusy } = useMoneyRequest(ownTransfer, {
    onDone: (sent, _, note) => {
      // Without this, a later look-up after a lost answer could take this transfer's record for
      // that of a new press.
      ownTransfer.isTold(sent, note);
      warnAgain(sent);
    },
  });

  const transfer = async (available: Decimal) => {
    if (!asset) return;
    const { symbol } = asset;
    // Comes before the check for missing wallets, so either side may still be undefined here.
    if (isInMaintenance({ source, destination }, asset, getFeatureStatus(ProProductFeatureControl.TRANSFER))) {
      return openTransferMaintenance();
    }
    // Without a source there is no balance to compare with, and the next check asks for the wallet
    // instead. The whole balance may go: 50 of 50 passes.
    if (source && amount.gt(available)) {
      return void SnackbarService.show({ description: t('pro.transfer.snackbar.insufficient', { token: symbol }) });
    }
    if (!source || !destination) {
      return void SnackbarService.show({
        type: 'danger',
        description: t('transfer.snackbar.select_wallet'),
        actionText: 'OK',
      });
    }
    if (!isPermissionGranted(K_KYC_RENEWAL_PERMISSION_SEND)) return;
    // What was wrong with the last press must not stand beside the success of this one.
    void SnackbarService.getSnackbar().then((bar) => bar.close());
    // Logged before the answer is known, so it counts presses that passed the checks, not finished
    // transfers.
    logEvent(K_TRACKING_CLICK_INITIATE_TRANSFER_BUTTON_PRO, { destination, source });
    // `toFixed` without an argument writes plain digits: 0.0000001 would otherwise become "1e-7".
    const outcome = await press({ source, destination, asset: symbol, amount: amount.toFixed() });
    if (outcome.is !== 'done') return;
    // `replace` takes the form out of the way back, so that going back from the receipt doesn't
    // lead to the amount just sent.
    void navigationService.replace('TransferConfirmationScreen', {
      amount: entry,
      asset: symbol,
      destinationWalletType: destination,
      fee: 'FREE',
      recipientName: ownWallets[destination].name,
      senderName: ownWallets[source].name,
    });
  };
  return { transfer, isBusy };
}
