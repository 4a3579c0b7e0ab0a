import { customerMemory } from 'packages/storage';
import { Mutex } from 'packages/utils/Mutex';
import { generateBackupString, getBackupFileName, getBackupFileNameV2, parseBackupString } from './backupFile';
import type { CloudRecord } from './cloudRecords';
import { CloudError, type CloudFolder, CloudService, cloudStorage } from './cloudStorage';
import { fitsHere, isPassphrase, savedPassphrase, secureKeys, type WalletOwner } from './passphrase';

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

/** Looks for a passphrase in other places that have one. A place that can't be looked into may be the one that still does. */
async function findIn(places: CloudRecord[], owner: WalletOwner): Promise<string | undefined> {
  let closed: CloudRecord | undefined;
  for (const place of places) {
    const cloud = cloudStorage(place.cloud_storage as CloudService);
    const folder = (await cloud.hasAllowedCloudAccess()) ? await cloud.requestSession() : undefined;
    const found = folder?.email === place.email ? await readBackup(folder, owner) : undefined;
    if (isPassphrase(found)) return found;
    if (folder?.email !== place.email) closed = place;
  }
  if (!closed) return undefined;
  const name = closed.cloud_storage === CloudService.iCloud ? 'iCloud' : 'Google Drive';
  throw new CloudError('savedElsewhere', closed.email ? `${name} (${closed.email})` : name);
}

/**
 * Puts this phone's passphrase into a cloud. Another one that lies there, or where the exchange's `records` point, may be
 * the only one that opens the backup of the keys:
 * - A phone with a passphrase locks the keys with that before it writes, unless nobody has another one.
 * - A phone without one takes what lies there. It makes a new one only when all places have said that they have none.
 */
export const saveBackup = (folder: CloudFolder, owner: WalletOwner, records: CloudRecord[] = []): Promise<void> =>
  turns.current.runExclusive(async () => {
    const saved = savedPassphrase(owner);
    const inCloud = await Promise.all(namesOf(owner).map((name) => passphraseIn(folder, name)));
    const others = records.filter(
      ({ cloud_storage, email }) => cloud_storage !== folder.service || email !== folder.email,
    );
    const isAlone = !others.length && inCloud.every((each) => each === undefined || each === saved);
    const findOld = async () => inCloud.find(isPassphrase) ?? findIn(others, owner);
    await writeBackup(folder, owner, saved !== undefined && isAlone ? saved : await secureKeys(owner, findOld));
  });

/** Whether a cloud has what opens the keys. Rejects as long as nobody can say. */
export const checkBackup = (folder: CloudFolder, owner: WalletOwner): Promise<boolean> =>
  turns.current.runExclusive(async () => {
    const [name, oldName] = namesOf(owner);
    const inCloud = await passphraseIn(folder, name);
    if (inCloud !== undefined) return fitsHere(owner, inCloud);
    const old = await passphraseIn(folder, oldName);
    if (old === undefined || !fitsHere(owner, old)) return false;
    // It is good under its old name as well, if the new one can't be written now.
    await writeBackup(folder, owner, old).catch(() => {});
    return true;
  });
