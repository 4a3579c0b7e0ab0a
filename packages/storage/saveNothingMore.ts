import { defaultKVStore } from './defaultKVStore';
import { encryptedKVStore } from './encryptedKVStore';

/** For an app that is about to start anew: what it still learns on its way out is not for its next start. */
export function saveNothingMore(): void {
  const nothing = () => {};
  Object.assign(defaultKVStore, { set: nothing, delete: nothing, clearAll: nothing });
  encryptedKVStore.set = nothing;
}
