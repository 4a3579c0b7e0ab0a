import { type KeyValueStore, openStore } from 'packages/platform/keyValueStore';
import { listingCustomerKeys } from './customerKey';

const store = listingCustomerKeys(openStore({ id: 'mmkv.default' }));

/** Flags, caches, drafts and marks. Anyone who gets hold of the phone's files can read them: secrets go elsewhere. */
export const defaultKVStore: KeyValueStore = {
  ...store,
  /** On a full device the last value stays: no page breaks because it can't mark that it was seen. */
  set(key, value) {
    try {
      store.set(key, value);
    } catch {
      // Whoever has to know looks whether it is there.
    }
  },
};
