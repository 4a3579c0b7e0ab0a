import { Mutex } from 'packages/utils/Mutex';

/** Whoever decides by the exchange's status waits here until a running check has ended. */
export const statusLock = new Mutex();
