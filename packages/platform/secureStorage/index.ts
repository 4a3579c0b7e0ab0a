import * as SecureStore from 'expo-secure-store';
import { getRandomBytes } from '../random';
import type { SecureStorage } from './types';

/**
 * The system's key store. What lies here stays on this phone, backups included, and can be read from the first unlock
 * after a restart.
 */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const NAME = 'encrypted-kv-storage-key';

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';
const randomKey = () => Array.from(getRandomBytes(32), (byte) => ALPHABET[byte % ALPHABET.length]).join('');

/** Android's key store may fail for a moment, and all that is encrypted would be lost with the key. */
function savedKey(tries = 3): string | null {
  try {
    return SecureStore.getItem(NAME, options);
  } catch {
    return tries > 1 ? savedKey(tries - 1) : null;
  }
}

export const secureStorage: SecureStorage = {
  open: () => undefined,
  getFileKey() {
    const saved = savedKey();
    if (saved) return { key: saved };
    const key = randomKey();
    // A key store that is only closed for now refuses this as well, and then the file stays.
    SecureStore.setItem(NAME, key, options);
    return { key, isNew: true };
  },
};
