/*
 * Deletes an account at a bank or an e-wallet after the customer has confirmed a popup. Each
 * exported hook returns a function that opens its own popup, and both pass the confirmed account
 * to the same inner hook, which sends the request and reports success in a snackbar. The account
 * lists reload through the mutation's own invalidation, not from here.
 */
import { PopupService } from 'packages/components';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { useTranslation } from 'packages/i18n';
import { SnackbarService } from 'packages/tessel-ui';
import { K_WITHDRAW_TYPE_BANK, type Payout } from './api';
import { useMutateDeleteUserBank } from './queries';

/**
 * The returned function gives back nothing, so callers can neither wait for the deletion nor learn
 * that it failed.
 */
function useDelete() {
  const { t } = useTranslation();
  const { mutateAsync: remove } = useMutateDeleteUserBank();
  return ({ account_number: accountNumber, bank_id: bankId }: Payout) =>
    void coverWhile(() => remove({ accountNumber, bankId })).then(
      () => SnackbarService.show({ description: t('withdraw.destination_deleted.popup') }),
      // The request says itself why it failed.
      () => {},
    );
}

/** Deletes an account once the customer is sure. */
export function useDeletePayout() {
  const { t } = useTranslation();
  const remove = useDelete();
  return (payout: Payout, close: () => void) =>
    void PopupService.show({
      title: t('withdraw.delete_destination.confirm.title'),
      description: t('withdraw.delete_destination.confirm.desc'),
      type: 'danger',
      confirmText: t('withdraw.delete_destination.button'),
      cancelText: t('withdraw.delete_destination.confirm.cancel.cta'),
      onConfirm: () => remove(payout),
      onClose: close,
    });
}

/** Says why the bank has refused an account, which then has to be added anew. */
export function useExplainRejection() {
  const { t } = useTranslation();
  const remove = useDelete();
  return (payout: Payout, name: string) => {
    // Chooses texts only. The deletion is the same for both types, as the request carries just the
    // number and the bank id.
    const isBank = payout.type === K_WITHDRAW_TYPE_BANK;
    return void PopupService.show({
      title: t(isBank ? 'user_bank.popup.rejected.title' : 'user_bank.popup.rejected.ewallet-title'),
      description: t(isBank ? 'user_bank.popup.rejected.description' : 'user_ewallet.popup.rejected.description', {
        accountNo: payout.account_number,
        bankName: name,
        ewalletName: name,
        REJECT_REASON: payout.verification_status_comment,
      }),
      confirmText: t(isBank ? 'user_bank.popup.rejected.cta1' : 'user_bank.popup.rejected.cta2'),
      showCancel: false,
      // Confirming removes the refused account; nothing here opens the screen for adding it again.
      onConfirm: () => remove(payout),
    });
  };
}
