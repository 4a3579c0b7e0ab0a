import { CloudService, useW3WStore } from './useW3WStore';

function logoutW3W(): void {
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

/** Forgets the web3 wallet of the customer who leaves. The wallet's own keys stay, under the customer's id. */
export const useLogoutW3W = () => logoutW3W;
