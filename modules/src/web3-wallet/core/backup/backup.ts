import { customerMemory } from 'packages/storage';
import { Mutex } from 'packages/utils/Mutex';
import { generateBackupString, getBackupFileName, getBackupFileNameV2, parseBackupString } from './backupFile';
import { CloudError, type CloudFolder } from './cloudStorage';
import { savedPassphrase, secureKeys, type WalletOwner } from './passphrase';

/** Two at once could undo, or misreport, what the other has just done. */
const turns = customerMemory(() => new Mutex());

async function passphraseIn(folder: CloudFolder, name: string): Promise<string | undefined> {
  const text = await folder.read(name);
  return text === undefined ? undefined : parseBackupString(text);
}

const namesOf = ({ userId, walletId }: WalletOwner) =>
  [getBackupFileNameV2(walletId), getBackupFileName(userId, walletId)] as const;

/** The passphrase that a cloud has for a wallet, from a file of either name. */
export async function readBackup(folder: CloudFolder, owner: WalletOwner): Promise<string | undefined> {
  const [name, oldName] = namesOf(owner);
  return (await passphraseIn(folder, name)) ?? (await passphraseIn(folder, oldName));
}

/** The old file goes when the new one is known to be there, and not before. */
async function writeBackup(folder: CloudFolder, owner: WalletOwner, passphrase: string): Promise<void> {
  const [name, oldName] = namesOf(owner);
  await folder.write(name, generateBackupString(passphrase));
  if ((await passphraseIn(folder, name)) !== passphrase) throw new CloudError('others');
  await folder.remove(oldName).catch(() => {});
}

/**
 * Puts this phone's passphrase into a cloud. Another one that lies there may be the only one that opens the backup of the
 * keys, so it gives way only after the keys have been locked with this phone's.
 */
export const saveBackup = (folder: CloudFolder, owner: WalletOwner): Promise<void> =>
  turns.current.runExclusive(async () => {
    const saved = savedPassphrase(owner);
    const inCloud = await Promise.all(namesOf(owner).map((name) => passphraseIn(folder, name)));
    const isSure = saved !== undefined && inCloud.every((each) => each === undefined || each === saved);
    await writeBackup(folder, owner, isSure ? saved : await secureKeys(owner, inCloud[0] ?? inCloud[1]));
  });

/** Whether a cloud has what opens the keys of this phone. Rejects as long as nobody can say. */
export const checkBackup = (folder: CloudFolder, owner: WalletOwner): Promise<boolean> =>
  turns.current.runExclusive(async () => {
    const saved = savedPassphrase(owner);
    const [name, oldName] = namesOf(owner);
    const inCloud = await passphraseIn(folder, name);
    if (inCloud !== undefined) return inCloud === saved;
    const old = await passphraseIn(folder, oldName);
    if (old === undefined || old !== saved) return false;
    // It is good under its old name as well, if the new one can't be written now.
    await writeBackup(folder, owner, saved).catch(() => {});
    return true;
  });
