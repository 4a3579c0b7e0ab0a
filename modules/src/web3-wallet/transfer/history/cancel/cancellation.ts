import { byCancellation, signedMove } from 'modules/web3-wallet/core/public';
import i18n from 'packages/i18n';

type Cancellation = {
  /** The transaction that is taken back. */
  transactionId: string;
  /** The empty transaction that replaces it once it is signed. */
  vendorId: string;
};

/** What the service that looks after the keys says of a transaction that has gone through meanwhile. */
const tooLate = ['invalid_transaction_state', 'node_rejected_transaction_invalid_nonce'];

/** Takes a transaction back that still waits. */
export const cancellation = signedMove<Cancellation>({
  name: 'web3Cancellation',
  what: () => i18n.t('web3.history.cancellation.label'),
  success: () => i18n.t('web3.history.canceling.snackbar'),
  prepare: async ({ transactionId, vendorId }) => ({
    vendor_transaction_id: vendorId,
    dovra_transaction_id: transactionId,
  }),
  isSigned: byCancellation,
  explain: (reason) =>
    i18n.t(
      tooLate.some((word) => reason.includes(word))
        ? 'web3.unable_to_cancel_completed.snackbar'
        : 'web3.unable_to_cancel.snackbar',
    ),
});
