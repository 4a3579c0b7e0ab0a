import { openStore } from 'packages/platform/keyValueStore';

/** Flags, caches, drafts and marks. Anyone who gets hold of the phone's files can read them: secrets go elsewhere. */
export const defaultKVStore = openStore({ id: 'mmkv.default' });
