import { useCheckBackup, useGetTotalW3WBalance } from 'modules/web3-wallet/core/public';
import { K_STORAGE_WEB3_BACKUP_CHECK_HOME_LAST_DATE } from 'packages/config/constants';
import { usePrompt } from 'packages/prompts';
import { defaultKVStore } from 'packages/storage';
import { useBackupGuard, useIsForceBackupEnabled } from './useBackupGuard';

/** By the phone's calendar. */
const isToday = (date: string | undefined) =>
  date !== undefined && new Date(date).toDateString() === new Date().toDateString();

/**
 * Once a day, whoever has money in the web3 wallet is asked for a backup of its key, unless there is one. By itself, so that
 * a change of tabs draws nothing else.
 */
export function HomeBackupGuard(): null {
  const { data: finding } = useCheckBackup();
  const { data: total } = useGetTotalW3WBalance();
  const { isLoading } = useIsForceBackupEnabled('W3WHomeScreen');
  const { handleBackupGuard } = useBackupGuard('W3WHomeScreen');
  usePrompt({
    kind: 'security',
    isDue: finding !== undefined && total?.gt(0) === true && !isLoading,
    open: async () => {
      if (isToday(defaultKVStore.getString(K_STORAGE_WEB3_BACKUP_CHECK_HOME_LAST_DATE))) return;
      defaultKVStore.set(K_STORAGE_WEB3_BACKUP_CHECK_HOME_LAST_DATE, new Date().toISOString());
      await handleBackupGuard({ func: () => {} });
    },
  });
  return null;
}
