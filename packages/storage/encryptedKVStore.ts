import { getDeviceId } from 'packages/platform/application';
import { deleteStore, hasStore, type KeyValueStore, openStore } from 'packages/platform/keyValueStore';
import { secureStorage } from 'packages/platform/secureStorage';
import { listingCustomerKeys } from './customerKey';
import { defaultKVStore } from './defaultKVStore';
import { K_STORAGE_USER_DEVICE_ID } from './keys';

const FILE = 'encrypted-kv-storage-v2';
/** Earlier versions locked their file with the device id, which every server that the app talks to knows. */
const OLD_FILE = 'encrypted-kv-storage';
const OLD_KEY_LENGTH = 16;

/** Without its key, as on a phone restored from a backup, the file is worth nothing any more. */
function openWithOwnKey(): KeyValueStore {
  const { key: encryptionKey, isNew, former } = secureStorage.getFileKey();
  if (isNew) deleteStore(FILE);
  const store = openStore({ id: FILE, encryptionKey });
  if (former) {
    // One by one in their places: a start that ends on the way leaves the rest to the next one.
    const locked = openStore({ id: FILE, encryptionKey: former.key });
    for (const key of locked.getAllKeys()) {
      const value = locked.getString(key) ?? locked.getBoolean(key) ?? locked.getNumber(key);
      if (value !== undefined) store.set(key, value);
    }
    former.forget();
  }
  return store;
}

/** Written last, so that a phone which dies on the way starts over and loses nothing. */
const TAKEN_OVER = 'old_file_taken_over';

function takeOverOldFile(store: KeyValueStore): void {
  const oldKey = getDeviceId() ?? defaultKVStore.getString(K_STORAGE_USER_DEVICE_ID);
  if (!oldKey) return;
  const old = openStore({ id: OLD_FILE, encryptionKey: oldKey.slice(0, OLD_KEY_LENGTH) });
  const keys = old.getAllKeys();
  // Under a wrong key, of a phone whose id has changed since, the file reads as noise.
  const isReadable = keys.every((key) => /^[ -~]+$/.test(key));
  for (const key of isReadable ? keys : []) {
    const value = old.getString(key);
    if (value !== undefined) store.set(key, value);
  }
  store.set(TAKEN_OVER, true);
  old.clearAll();
}

let opened: KeyValueStore | undefined;

function store(): KeyValueStore {
  if (!opened) {
    opened = listingCustomerKeys(openWithOwnKey());
    // Deleted in a later run than the one that has opened it: the kit crashes on an open file that is gone.
    if (opened.getBoolean(TAKEN_OVER)) deleteStore(OLD_FILE);
    else if (hasStore(OLD_FILE)) takeOverOldFile(opened);
  }
  return opened;
}

export type EncryptedKeyValueStore = KeyValueStore & { readonly isEncrypted: true };

/** Credentials and everything else that must not be read from the phone's files. It opens at its first use. */
export const encryptedKVStore: EncryptedKeyValueStore = {
  isEncrypted: true,
  set: (key, value) => store().set(key, value),
  getString: (key) => store().getString(key),
  getBoolean: (key) => store().getBoolean(key),
  getNumber: (key) => store().getNumber(key),
  contains: (key) => store().contains(key),
  delete: (key) => store().delete(key),
  getAllKeys: () => store().getAllKeys(),
  clearAll: () => store().clearAll(),
  subscribe: (listener) => store().subscribe(listener),
};
