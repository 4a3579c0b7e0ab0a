import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { useBackupGuard } from 'modules/web3-wallet/keys/public';

/** Shows an address to whoever has a backup of their key, or may do without; others leave the page. */
export function useReceive() {
  const goBack = useGoBackOrHome();
  const { handleBackupGuard } = useBackupGuard('W3WReceiveScreen');
  return (func: () => void) => void handleBackupGuard({ func, onReject: goBack });
}
