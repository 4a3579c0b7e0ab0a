/*
 * Keeps key-value stores in the page's storage, each value under the name `id/key`. `openStore`
 * picks a codec, plain JSON or sealed with the encryption key, and its reads and writes pass
 * through that. Changes made in this tab reach subscribers through `tell`; those of other tabs
 * arrive by the `storage` event at the end. All stores share one `page` and one table of
 * listeners.
 */
import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { bytesToHex, bytesToUtf8, hexToBytes, managedNonce, utf8ToBytes } from '@noble/ciphers/utils.js';
import { sha256 } from '@noble/hashes/sha2.js';
import type { KeyValueStore, StoreFile } from './types';

export type { KeyValueStore } from './types';

type Value = string | boolean | number;
type Codec = { encode(name: string, value: Value): string; decode(name: string, text: string): Value | undefined };

const page = pageStorage();
/**
 * Sorted by store id, not by opened object: whoever opens the same id twice hears the changes made
 * through either.
 */
const listeners = new Map<string, Set<(key: string) => void>>();

/** A customer may have forbidden pages to keep anything; then the app remembers until the tab closes. */
function pageStorage(): Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'key' | 'length'> {
  try {
    // Where storage is forbidden, merely reading this property throws, so the access itself has to
    // stand inside the `try`.
    return window.localStorage;
  } catch {
    const items = new Map<string, string>();
    return {
      getItem: (name) => items.get(name) ?? null,
      setItem: (name, text) => void items.set(name, text),
      removeItem: (name) => void items.delete(name),
      key: (index) => [...items.keys()][index] ?? null,
      get length() {
        return items.size;
      },
    };
  }
}

/** Keeps the type beside the value, so that a read with the wrong type finds nothing, as on phones. */
const plain: Codec = {
  encode: (_, value) => JSON.stringify(value),
  decode: (_, text) => JSON.parse(text),
};

/** Each value is sealed together with its name: none can be put in another's place. */
function sealed(encryptionKey: string): Codec {
  const key = sha256(utf8ToBytes(encryptionKey));
  // The name goes in as associated data: it is authenticated but not encrypted, and decrypting
  // under another name fails. `managedNonce` draws a fresh random nonce for each encryption and
  // puts it in front of the result, so the same value gives a different text each time.
  const cipher = (name: string) => managedNonce(xchacha20poly1305)(key, utf8ToBytes(name));
  return {
    encode: (name, value) => bytesToHex(cipher(name).encrypt(utf8ToBytes(JSON.stringify(value)))),
    decode(name, text) {
      try {
        return JSON.parse(bytesToUtf8(cipher(name).decrypt(hexToBytes(text))));
      } catch {
        // A wrong key, a moved entry and text that isn't hex all end here, and read like a missing
        // value.
        return undefined;
      }
    },
  };
}

const prefixOf = (id: string) => `${id}/`;

function keysOf(id: string): string[] {
  // Collects the names before anything is removed. Removing shifts the indexes, so `clearAll` and
  // `deleteStore` would skip entries if they walked the storage itself.
  const names = Array.from({ length: page.length }, (_, index) => page.key(index) ?? '');
  // The slash in the prefix keeps ids apart: for `a`, the name `a/x` gives the key `x`, while
  // `ab/x` doesn't match.
  return names.filter((name) => name.startsWith(prefixOf(id))).map((name) => name.slice(prefixOf(id).length));
}

export function openStore({ id, encryptionKey }: StoreFile): KeyValueStore {
  const { encode, decode } = encryptionKey ? sealed(encryptionKey) : plain;
  const nameOf = (key: string) => prefixOf(id) + key;
  const tell = (key: string) => {
    for (const listener of listeners.get(id) ?? []) listener(key);
  };
  const read = (key: string) => {
    const text = page.getItem(nameOf(key));
    return text === null ? undefined : decode(nameOf(key), text);
  };
  const remove = (key: string) => {
    page.removeItem(nameOf(key));
    tell(key);
  };
  return {
    set(key, value) {
      // Written before listeners are told, so that one that reads at once gets the new value. If
      // the write throws, nobody is told.
      page.setItem(nameOf(key), encode(nameOf(key), value));
      tell(key);
    },
    getString(key) {
      const value = read(key);
      return typeof value === 'string' ? value : undefined;
    },
    getBoolean(key) {
      const value = read(key);
      return typeof value === 'boolean' ? value : undefined;
    },
    getNumber(key) {
      const value = read(key);
      return typeof value === 'number' ? value : undefined;
    },
    // What is sealed with another key isn't there.
    contains: (key) => read(key) !== undefined,
    delete: remove,
    getAllKeys: () => keysOf(id),
    clearAll: () => keysOf(id).forEach(remove),
    subscribe(listener) {
      const ownListeners = listeners.get(id) ?? new Set();
      // `add` returns the set itself, so this registers a new set and leaves a known one as it
      // was.
      listeners.set(id, ownListeners.add(listener));
      return () => ownListeners.delete(listener);
    },
  };
}

export const hasStore = (id: string): boolean => keysOf(id).length > 0;
/**
 * Removes the entries directly, so subscribers in this tab aren't called, as they are by
 * `clearAll`.
 */
export const deleteStore = (id: string): void => {
  for (const key of keysOf(id)) page.removeItem(prefixOf(id) + key);
};

// Another tab of the same browser works on the same stores.
window.addEventListener('storage', ({ key: name }) => {
  // Browsers send this event only to the other tabs, so a change isn't told twice in the tab that
  // made it.
  for (const [id, ownListeners] of listeners) {
    if (!name?.startsWith(prefixOf(id))) continue;
    for (const listener of ownListeners) listener(name.slice(prefixOf(id).length));
  }
});
