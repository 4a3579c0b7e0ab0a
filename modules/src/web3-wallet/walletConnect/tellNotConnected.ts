/*
 * Shows a danger snackbar whose text is translated at each call.
 */
import i18n from 'packages/i18n';
import { SnackbarService } from 'packages/tessel-ui';

export const tellNotConnected = () =>
  SnackbarService.show({ type: 'danger', description: i18n.t('web3.wallet_connect.failed.snackbar') });
