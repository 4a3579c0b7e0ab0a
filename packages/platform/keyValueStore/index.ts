/*
 * Opens an MMKV file, encrypted if a key is given, and presents it as a `KeyValueStore`. Calls go
 * straight to the file, which keeps the values; `subscribe` turns MMKV's subscription object into
 * a plain function that ends it.
 */
import { createMMKV, deleteMMKV, existsMMKV } from 'react-native-mmkv';
import type { KeyValueStore, StoreFile } from './types';

export type { KeyValueStore } from './types';

export function openStore({ id, encryptionKey }: StoreFile): KeyValueStore {
  // Chosen by length: 32 characters give AES-256, 16 or fewer AES-128. An existing file must be
  // opened with the cipher it was written with, so the limit can't move freely.
  const encryptionType = encryptionKey && encryptionKey.length > 16 ? 'AES-256' : 'AES-128';
  const file = createMMKV(encryptionKey ? { id, encryptionKey, encryptionType } : { id });
  return {
    set: (key, value) => file.set(key, value),
    getString: (key) => file.getString(key),
    getBoolean: (key) => file.getBoolean(key),
    getNumber: (key) => file.getNumber(key),
    contains: (key) => file.contains(key),
    delete: (key) => void file.remove(key),
    getAllKeys: () => file.getAllKeys(),
    clearAll: () => file.clearAll(),
    subscribe: (listener) => {
      const subscription = file.addOnValueChangedListener(listener);
      return () => subscription.remove();
    },
  };
}

export const hasStore = (id: string): boolean => existsMMKV(id);
export const deleteStore = (id: string): void => void deleteMMKV(id);
