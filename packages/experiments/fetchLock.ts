import { Mutex } from 'packages/utils/Mutex';

/** Held while the variants of the current customer load, so that nobody reads those of the previous one. */
export const fetchLock = new Mutex();
