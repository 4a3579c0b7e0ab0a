import {
  type CloudService,
  cloudStorage,
  forgetWhyNotSaved,
  getLatestCloudStorage,
  readBackup,
  readRecords,
  recoverKeys,
  tellWhyNotSaved,
  useW3WStore,
  type WalletOwner,
} from 'modules/web3-wallet/core/public';
import { useAuth } from 'packages/auth';
import { currentSignIn } from 'packages/network/call/signIn';
import { useRef, useState } from 'react';

/** Gets the keys back from the customer's cloud. False where that has none that opens them. */
async function restore(service: CloudService, owner: WalletOwner): Promise<boolean> {
  const signIn = currentSignIn();
  const folder = await cloudStorage(service).requestSession(true);
  const passphrase = await readBackup(folder, owner);
  if (!passphrase) return false;
  try {
    await recoverKeys(owner, passphrase);
  } catch (error) {
    // One that was saved in another account since may have made this one worthless.
    const latest = getLatestCloudStorage(service, await readRecords());
    if (latest && latest !== folder.email) return false;
    throw error;
  }
  if (!signIn.isOver()) useW3WStore.getState().W3WID.setHasCloudBackup(service, true);
  return true;
}

export function useRestoreBackup() {
  const { user } = useAuth();
  const [isLoading, setIsLoading] = useState(false);
  const isBusy = useRef(false);

  return {
    isLoading,
    /** The customer chooses the account, and reads why it has failed. */
    async restoreBackup(service: CloudService): Promise<'restored' | 'notFound' | 'failed'> {
      const { walletID } = useW3WStore.getState().W3WID;
      if (isBusy.current || !user || !walletID) return 'failed';
      isBusy.current = true;
      setIsLoading(true);
      forgetWhyNotSaved();
      try {
        return (await restore(service, { userId: user.user_id, walletId: walletID })) ? 'restored' : 'notFound';
      } catch (error) {
        tellWhyNotSaved(error);
        return 'failed';
      } finally {
        isBusy.current = false;
        setIsLoading(false);
      }
    },
  };
}
