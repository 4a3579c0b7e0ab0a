import { openWebViewScreen } from 'packages/components/links';
import { K_LINK_LOST_KEY_BY_LANG } from 'packages/config/constants';
import i18n from 'packages/i18n';
import { currentSignIn } from 'packages/network/call/signIn';
import { SnackbarService } from 'packages/tessel-ui';
import { useW3WStore } from '../useW3WStore';
import { saveBackup } from './backup';
import { readRecords, writeRecord } from './cloudRecords';
import { CloudError, type CloudService, cloudStorage, isICloudUsed, K_CLOUD_SERVICE } from './cloudStorage';
import type { WalletOwner } from './passphrase';

type Upload = { service?: CloudService; owner: WalletOwner; forceNewSession?: boolean };

/** Puts the key's backup into the customer's cloud. Without a success it rejects, and nothing counts as saved. */
export async function uploadBackup({ service = K_CLOUD_SERVICE, owner, forceNewSession = true }: Upload) {
  const signIn = currentSignIn();
  const tell = (isSaved: boolean) => {
    if (!signIn.isOver()) useW3WStore.getState().W3WID.setHasCloudBackup(service, isSaved);
  };
  try {
    const folder = await cloudStorage(service).requestSession(forceNewSession);
    const records = await readRecords();
    await saveBackup(folder, owner, records);
    if (signIn.isOver()) throw new CloudError('customerLeft');
    await writeRecord({ cloud_storage: service, email: folder.email }, records);
    tell(true);
  } catch (error) {
    tell(false);
    throw error;
  }
}

/** The text depends on the kind of phone, which decides where the backup goes. */
function whyNotSaved(error: unknown): string {
  const { code, place } = error instanceof CloudError ? error : new CloudError('others');
  if (code === 'savedElsewhere') return i18n.t('web3.back_up_key.elsewhere.snackbar', { place });
  if (code === 'signInCanceled') return i18n.t('web3.back_up_key.canceled.snackbar');
  if (code === 'permissionNotGranted' && isICloudUsed) return i18n.t('web3.key_backup.icloud_sync.snackbar');
  if (code === 'storageQuotaExceeded')
    return i18n.t(
      isICloudUsed
        ? 'web3.back_up_key.not_enough_storage_icloud.snackbar'
        : 'web3.back_up_key.not_enough_storage_gdrive.snackbar',
    );
  return i18n.t('web3.back_up_key.failed.snackbar');
}

export function tellWhyNotSaved(error: unknown): void {
  // Another customer is here by now, who knows nothing of this backup.
  if (error instanceof CloudError && error.code === 'customerLeft') return;
  const isElsewhere = error instanceof CloudError && error.code === 'savedElsewhere';
  SnackbarService.show({
    type: 'dark',
    description: whyNotSaved(error),
    // Whoever can't open that account any more has to know what to do about it.
    ...(isElsewhere && {
      duration: 10_000,
      actionText: i18n.t('web3.back_up_key.elsewhere.cta'),
      onActionClick: () => void openWebViewScreen(K_LINK_LOST_KEY_BY_LANG[i18n.language]),
    }),
  });
}

/** What was wrong with the last press must not stand beside the success of the next. */
export const forgetWhyNotSaved = () => void SnackbarService.getSnackbar().then((bar) => bar.close());
