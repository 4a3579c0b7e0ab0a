import type { CacheStore } from './types';

/** A browser's store holds five million characters in all; once a cache has filled it, every write of the app fails. */
export function cacheStore(): CacheStore {
  const texts = new Map<string, string>();
  return {
    getString: (key) => texts.get(key),
    set: (key, text) => void texts.set(key, text),
    delete: (key) => void texts.delete(key),
  };
}
