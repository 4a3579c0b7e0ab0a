import { useAuthBoundStore } from 'packages/auth/useAuthBoundStore';
import { getRandomBytes } from 'packages/platform/random';
import { encryptedKVStore } from 'packages/storage';
import { custodySession } from '../session/custodySession';
import { getPassphraseStorageKey } from './backupFile';
import { CloudError } from './cloudStorage';

/** Whose wallet it is. */
export type WalletOwner = { userId: string; walletId: string };

const keyOf = ({ userId, walletId }: WalletOwner) => getPassphraseStorageKey(userId, walletId);
/** Where a new passphrase is kept until it is known whether the keys are locked with it. */
const nextKeyOf = (owner: WalletOwner) => `${keyOf(owner)}-next`;

const PASSPHRASE_BYTES = 32;
/** That many bytes in Base64. */
const PASSPHRASE = /^[A-Za-z\d+/]{43}=$/;
export const isPassphrase = (text: string | undefined): text is string => PASSPHRASE.test(text ?? '');
const generateSecret = () => btoa(String.fromCharCode(...getRandomBytes(PASSPHRASE_BYTES)));

/**
 * The passphrase of this phone that opens the backup of the keys, or nothing as long as that isn't sure: after an app was
 * ended in the middle of a change, nobody knows which of two passphrases the backup has.
 */
export function savedPassphrase(owner: WalletOwner): string | undefined {
  if (encryptedKVStore.contains(nextKeyOf(owner))) return undefined;
  return encryptedKVStore.getString(keyOf(owner)) || undefined;
}

/**
 * Whether a passphrase that lies in a cloud opens the keys, as far as this phone can tell. One that has none of its own, as
 * before a restore, has nothing to say against it. One that has taken it from there, and could not lock the keys with it
 * once more, has spoiled nothing.
 */
export function fitsHere(owner: WalletOwner, passphrase: string): boolean {
  const own = encryptedKVStore.getString(nextKeyOf(owner)) || encryptedKVStore.getString(keyOf(owner));
  return own ? passphrase === own : isPassphrase(passphrase);
}

function keepPassphrase(owner: WalletOwner, passphrase: string): void {
  encryptedKVStore.set(keyOf(owner), passphrase);
  encryptedKVStore.delete(nextKeyOf(owner));
}

/** A cloud may answer after a log-out. By then the keys on this device are those of the next customer. */
function mustBeHere({ userId }: WalletOwner): void {
  if (useAuthBoundStore.getState().auth.user?.user_id !== userId) throw new CloudError('customerLeft');
}

/** Gets the keys back from their backup, and keeps the passphrase that has opened it. */
export async function recoverKeys(owner: WalletOwner, passphrase: string): Promise<void> {
  mustBeHere(owner);
  await custodySession.recoverKeyset(passphrase);
  keepPassphrase(owner, passphrase);
}

/**
 * Locks the backup of the keys with the passphrase of this phone, and gives it back. A new one stands beside the old one
 * until the keys are really locked with it: only then does it count, and may it go to a cloud. A phone that has lost its
 * passphrase takes the one that `findOld` gives, which other phones of the customer count on. It rejects as long as nobody
 * knows whether there is one: a new one would make all backups worthless.
 */
export async function secureKeys(
  owner: WalletOwner,
  findOld: () => Promise<string | undefined> = async () => undefined,
): Promise<string> {
  const saved = encryptedKVStore.getString(keyOf(owner));
  const passphrase = encryptedKVStore.getString(nextKeyOf(owner)) || saved || (await findOld()) || generateSecret();
  mustBeHere(owner);
  // The same once more leaves nothing in doubt, whatever comes of it.
  if (passphrase !== saved) encryptedKVStore.set(nextKeyOf(owner), passphrase);
  await custodySession.backupKeyset(passphrase);
  keepPassphrase(owner, passphrase);
  return passphrase;
}
