import { RetailQueryKeys, useQuery } from 'packages/network';
import { currentSignIn } from 'packages/network/call/signIn';
import { useAuthW3W } from '../session/useAuthW3W';
import { useW3WStore } from '../useW3WStore';
import { checkBackup } from './backup';
import { getLatestCloudStorage, readRecords, writeRecord } from './cloudRecords';
import { CloudError, CloudService, cloudStorage, K_CLOUD_SERVICE } from './cloudStorage';
import type { WalletOwner } from './passphrase';

/** "disconnected": the app may not look where the customer's backup is, so nobody knows whether it is still there. */
type Finding = 'saved' | 'missing' | 'disconnected';

const flag = (service: CloudService) => (service === CloudService.iCloud ? 'hasICloudBackup' : 'hasGDriveBackup');

/** Whether the backup that this phone wants is known to be there, at this moment. */
export const isBackupSaved = (service: CloudService = K_CLOUD_SERVICE): boolean =>
  useW3WStore.getState().W3WID[flag(service)];

/** The same for screens. */
export const useHasBackup = (): boolean => useW3WStore(({ W3WID }) => W3WID[flag(K_CLOUD_SERVICE)]);

/** A cloud that has failed has said nothing: then this rejects, and what was known of the backup stays. */
async function look(service: CloudService, owner: WalletOwner): Promise<Finding> {
  const signIn = currentSignIn();
  const cloud = cloudStorage(service);
  if (!(await cloud.hasAllowedCloudAccess())) return 'disconnected';
  const folder = await cloud.requestSession();
  const isSaved = await checkBackup(folder, owner);
  const records = await readRecords();
  const latest = getLatestCloudStorage(service, records);
  // The wrong one of two accounts, or another phone has saved the backup there since: what lies here may be worth nothing.
  if (latest && latest !== folder.email) return 'disconnected';
  signIn.mustLast();
  if (isSaved && !records.some(({ cloud_storage }) => cloud_storage === service)) {
    void writeRecord({ cloud_storage: service, email: folder.email }, records).catch(() => {});
  }
  useW3WStore.getState().W3WID.setHasCloudBackup(service, isSaved);
  return isSaved ? 'saved' : 'missing';
}

/**
 * Looks whether the customer's cloud has what opens the keys of this phone: when the first page asks, and with each refresh
 * of one that does.
 */
export function useCheckBackup(service: CloudService = K_CLOUD_SERVICE) {
  const { isW3WAuthenticated, user, walletID } = useAuthW3W();
  const userId = user?.user_id ?? '';
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_WALLET_LIST_QUERY_KEY, 'backup', service, userId, walletID],
    queryFn: () => look(service, { userId, walletId: walletID }),
    enabled: isW3WAuthenticated && userId !== '',
    staleTime: Number.POSITIVE_INFINITY,
    // Google's tokens end after an hour; the next try has a new one.
    retry: (failures, error) => failures === 0 && error instanceof CloudError && error.code === 'invalidCredentials',
  });
}
