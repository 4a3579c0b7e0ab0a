import type { CacheStore, KeyValueStore } from './types';

/** Where much may lie that can be fetched again. */
export const cacheStore = (file: KeyValueStore): CacheStore => file;
