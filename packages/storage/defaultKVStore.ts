import { openStore } from 'packages/platform/keyValueStore';
import { listingCustomerKeys } from './customerKey';

/** Flags, caches, drafts and marks. Anyone who gets hold of the phone's files can read them: secrets go elsewhere. */
export const defaultKVStore = listingCustomerKeys(openStore({ id: 'mmkv.default' }));
