import { K_STORAGE_WEB3_DEVICE_PASSPHRASE } from 'packages/config/constants';

/** What a cloud keeps for a customer: the passphrase that opens the backup of their keys. */
export const generateBackupString = (passphrase: string): string => JSON.stringify({ passphrase });

/** The passphrase in a file, if that is a backup at all. */
export function parseBackupString(text: string): string | undefined {
  try {
    const { passphrase } = JSON.parse(text) as { passphrase?: unknown };
    return typeof passphrase === 'string' && passphrase ? passphrase : undefined;
  } catch {
    return undefined;
  }
}

/** Files have the wallet's id for a name. Earlier versions of the app put the customer's before it. */
export const getBackupFileNameV2 = (walletId: string): string => walletId;
export const getBackupFileName = (userId: string, walletId: string): string => `${userId}-${walletId}`;

export const getPassphraseStorageKey = (userId: string, walletId: string): string =>
  `${K_STORAGE_WEB3_DEVICE_PASSPHRASE}-${userId}-${walletId}`;
