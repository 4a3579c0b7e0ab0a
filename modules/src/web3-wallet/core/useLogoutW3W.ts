import { CloudService, useW3WStore } from './useW3WStore';

/** Forgets which web3 wallets a customer has. The wallets' own keys stay, under the customer's id. */
export function forgetW3W(): void {
  const { W3WJwt, W3WID, Swap, W3WBrowser } = useW3WStore.getState();
  W3WJwt.setW3WJwt('');
  W3WID.setWalletID('');
  W3WID.setWalletIDs([]);
  W3WID.setHasCloudBackup(CloudService.iCloud, false);
  W3WID.setHasCloudBackup(CloudService.gDrive, false);
  Swap.setTxSwapApprovalInProgress();
  Swap.setTxSwapInProgress();
  W3WBrowser.setFavorites({});
  W3WBrowser.closeAllTabs();
}

/** The web3 part of the log-out. */
export const useLogoutW3W = () => forgetW3W;
