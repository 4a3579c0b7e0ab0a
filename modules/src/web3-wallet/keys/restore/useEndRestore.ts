/*
 * Ends a restore for its callers: a missing backup leads to the sheet about it, a failure to
 * nothing more, and a success to a message and then into the wallet.
 */
import { useTranslation } from 'packages/i18n';
import { SnackbarService } from 'packages/tessel-ui';
import { enterWallet } from '../gate/useWeb3Gate';
import { showUnableToFindKey } from './BottomSheetUnableToFindKey';

/** What comes of a restore, however it was begun. */
export function useEndRestore() {
  const { t } = useTranslation();
  return async (outcome: 'restored' | 'notFound' | 'failed', tryAgain: () => void) => {
    if (outcome === 'notFound') return showUnableToFindKey(tryAgain);
    if (outcome === 'failed') return;
    SnackbarService.show({ type: 'dark', description: t('web3.wallet_creation.restore.success') });
    await enterWallet();
  };
}
