import i18n from 'packages/i18n';
import { RetailQueryKeys } from 'packages/network';
import { currentSignIn } from 'packages/network/call/signIn';
import { type Formed, text } from 'packages/network/form';
import { queryClient } from 'packages/network/query/queryClient';
import { SnackbarService } from 'packages/tessel-ui';
import { sendWeb3, web3Request } from '../session/requests';
import { useW3WStore } from '../useW3WStore';
import { saveBackup } from './backup';
import { CloudError, type CloudService, cloudStorage, isICloudUsed, K_CLOUD_SERVICE } from './cloudStorage';
import type { WalletOwner } from './passphrase';

const cloudRecord = { cloud_storage: text, email: text };
export type CloudRecord = Formed<typeof cloudRecord>;

const URL = '/v3/web3wallet/cloud-storage';
export const getCloudStorages = () => web3Request({ url: URL, answer: { data: { cloud_storages: [cloudRecord] } } });
const saveCloudStorage = (record: CloudRecord, isFirst: boolean) => ({
  url: URL,
  method: isFirst ? 'post' : 'put',
  data: { payload: record },
});

/** Tells the exchange where the backup lies, so that another phone can say where to look for it. */
export async function recordBackup(record: CloudRecord): Promise<void> {
  const { data } = await sendWeb3(getCloudStorages);
  await sendWeb3(() => saveCloudStorage(record, !data.data.cloud_storages.length));
  void queryClient.invalidateQueries({ queryKey: [RetailQueryKeys.WEB3WALLET_CLOUD_STORAGE] });
}

/** Where the customer last saved a backup in that cloud; empty if never. */
export const getLatestCloudStorage = (service: CloudService, records: CloudRecord[] = []): string =>
  records.find(({ cloud_storage }) => cloud_storage === service)?.email ?? '';

/** Whether the backup went to another account of that cloud than the one that is signed in here. */
export async function isInOtherAccount(service: CloudService, email: string): Promise<boolean> {
  const { data } = await sendWeb3(getCloudStorages);
  const latest = getLatestCloudStorage(service, data.data.cloud_storages);
  return latest !== '' && latest !== email;
}

type Upload = { service?: CloudService; owner: WalletOwner; forceNewSession?: boolean };

/** Puts the key's backup into the customer's cloud. Without a success it rejects, and nothing counts as saved. */
export async function uploadBackup({ service = K_CLOUD_SERVICE, owner, forceNewSession = true }: Upload) {
  const signIn = currentSignIn();
  const tell = (isSaved: boolean) => {
    if (!signIn.isOver()) useW3WStore.getState().W3WID.setHasCloudBackup(service, isSaved);
  };
  try {
    const folder = await cloudStorage(service).requestSession(forceNewSession);
    await saveBackup(folder, owner);
    signIn.mustLast();
    await recordBackup({ cloud_storage: service, email: folder.email });
    tell(true);
  } catch (error) {
    tell(false);
    throw error;
  }
}

/** The texts go by the phone, not by the cloud that has failed. */
export function whyNotSaved(error: unknown): string {
  const code = error instanceof CloudError ? error.code : 'others';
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

export const tellWhyNotSaved = (error: unknown) =>
  SnackbarService.show({ type: 'dark', description: whyNotSaved(error) });

/** What was wrong with the last press must not stand beside the success of the next. */
export const forgetWhyNotSaved = () => void SnackbarService.getSnackbar().then((bar) => bar.close());
