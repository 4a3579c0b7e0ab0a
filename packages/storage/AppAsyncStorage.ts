import type { KeyValueStore } from 'packages/platform/keyValueStore';

/** Holds the store that `AppAsyncStorage` works on; start-up hands it over. */
export const Storage = {
  kvStore: undefined as KeyValueStore | undefined,
  setKVStore(store: KeyValueStore): void {
    Storage.kvStore = store;
  },
};

/** The plain store for code that expects promises. Everything happens during the call. */
export const AppAsyncStorage = {
  get: async (key: string) => Storage.kvStore?.getString(key),
  set: async (key: string, value: string) => Storage.kvStore?.set(key, value),
  removeItem: async (key: string) => Storage.kvStore?.delete(key),
  clearStorage: async () => Storage.kvStore?.clearAll(),
};
