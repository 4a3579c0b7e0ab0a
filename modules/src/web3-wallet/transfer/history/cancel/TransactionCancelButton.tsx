/*
 * Cancels a waiting transaction in two requests with the customer's consent between them. The
 * first fetches a preview, whose fee the bottom sheet shows; a swipe there leads to the PIN
 * screen, and only after the PIN does sign send the second, through cancellation.
 */
import {
  K_TRACKING_DOVRA_WEB3_CANCEL_SENDOUT_SUBMITTED,
  postCancellation,
  useAuthW3W,
  useWeb3Fetch,
  type W3WTransactionDetail,
} from 'modules/web3-wallet/core/public';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useMoneyRequest } from 'packages/network';
import { BottomSheetService, Button, SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useIsOpen } from 'packages/utils/useIsOpen';
import { BottomSheetCancelTransaction } from './BottomSheetCancelTransaction';
import { cancellation } from './cancellation';
import { isCancelable } from './isCancelable';

type Props = { transaction: W3WTransactionDetail; type: string };

/** Takes a transaction back, for as long as that can be done. */
export const TransactionCancelButton = (props: Props) =>
  isCancelable(props.transaction, props.type) ? <CancelButton {...props} /> : null;

/**
 * Stands apart from the check above it, so that these hooks run only for a transaction that can be
 * cancelled.
 */
function CancelButton({ transaction }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { walletID } = useAuthW3W();
  const isOpen = useIsOpen();
  const prepare = useWeb3Fetch(postCancellation);
  const { press, isBusy } = useMoneyRequest(cancellation, {
    isRepeatable: true,
    onDone: () => logEvent(K_TRACKING_DOVRA_WEB3_CANCEL_SENDOUT_SUBMITTED),
  });
  const transactionId = transaction.transaction_id;

  // A refusal leaves the PIN screen open for another try; whatever else comes back closes it,
  // success or not. Whether that screen is still in view is asked first, or back would take away
  // another one.
  const sign = async (vendorId: string) => {
    const { is } = await coverWhile(() => press({ transactionId, vendorId }));
    if (is === 'done') SnackbarService.show({ type: 'dark', description: t('web3.history.canceling.snackbar') });
    // Who was refused may try again at once.
    if (is !== 'refused' && navigationService.isInView('AuthenticatePinScreen')) await navigationService.back();
  };
  const cancel = async () => {
    const answer = await coverWhile(() =>
      // Why it can't be done is told already.
      prepare({ transaction_id: transactionId, wallet_id: walletID }).catch(() => undefined),
    );
    // The first test ends a preview that failed. The second reads the ref after the wait, so it
    // tells how things stand now and not at the press.
    if (!answer || !isOpen.current) return;
    const preview = answer.data.data;
    await BottomSheetService.show({
      renderContent: ({ close }) => (
        <BottomSheetCancelTransaction
          preview={preview}
          transaction={transaction}
          close={close}
          onConfirm={() => {
            // The sheet goes before the PIN screen comes. The id signed there is that of the
            // preview whose fee was shown, so what is signed is what was agreed to.
            close();
            void navigationService.navigate('AuthenticatePinScreen', {
              onAuthenticate: () => sign(preview.vendor_transaction_id),
            });
          }}
        />
      ),
    });
  };
  return (
    <Button variant="tertiary" textColor="alertDanger" disabled={isBusy} onPress={() => void cancel()} mx="m">
      {t('web3.history.details.cancel.cta')}
    </Button>
  );
}
