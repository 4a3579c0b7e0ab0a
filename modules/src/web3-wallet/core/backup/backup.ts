import { generateBackupString, getBackupFileName, getBackupFileNameV2, parseBackupString } from './backupFile';
import { CloudError, type CloudFolder } from './cloudStorage';
import { savedPassphrase, secureKeys, type WalletOwner } from './passphrase';

/** The passphrase that a cloud has for a wallet, from a file of either name. */
export async function readBackup(folder: CloudFolder, { userId, walletId }: WalletOwner): Promise<string | undefined> {
  const text =
    (await folder.read(getBackupFileNameV2(walletId))) ?? (await folder.read(getBackupFileName(userId, walletId)));
  return text === undefined ? undefined : parseBackupString(text);
}

/** The old file goes when the new one is known to be there, and not before. */
async function writeBackup(folder: CloudFolder, { userId, walletId }: WalletOwner, passphrase: string): Promise<void> {
  const name = getBackupFileNameV2(walletId);
  await folder.write(name, generateBackupString(passphrase));
  const text = await folder.read(name);
  if (text === undefined || parseBackupString(text) !== passphrase) throw new CloudError('others');
  await folder.remove(getBackupFileName(userId, walletId)).catch(() => {});
}

/**
 * Puts this phone's passphrase into a cloud. Another one that lies there may be the only one that opens the backup of the
 * keys, so it gives way only after the keys have been locked with this phone's.
 */
export async function saveBackup(folder: CloudFolder, owner: WalletOwner): Promise<void> {
  const saved = savedPassphrase(owner);
  const inCloud = await readBackup(folder, owner);
  const isSure = saved !== undefined && (inCloud === undefined || inCloud === saved);
  await writeBackup(folder, owner, isSure ? saved : await secureKeys(owner));
}

/** Whether a cloud has what opens the keys of this phone. Rejects as long as nobody can say. */
export async function checkBackup(folder: CloudFolder, owner: WalletOwner): Promise<boolean> {
  const saved = savedPassphrase(owner);
  const inCloud = await readBackup(folder, owner);
  if (saved === undefined || inCloud !== saved) return false;
  const isOldName = (await folder.read(getBackupFileNameV2(owner.walletId))) === undefined;
  if (isOldName) await writeBackup(folder, owner, saved);
  return true;
}
