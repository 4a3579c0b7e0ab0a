import type { LockFunction } from './types';

const lockFunctions = new Map<string, LockFunction['execute']>();

/**
 * Locking forgets the sign-in and keeps the PIN. Every part of the app that holds something of the sign-in registers
 * what it has to forget, at the latest when it begins to hold it.
 */
export const AuthActions = {
  registerLockFunctions(list: LockFunction[]): void {
    for (const { id, execute } of list) lockFunctions.set(id, execute);
  },
  lock(): void {
    for (const execute of lockFunctions.values()) execute();
  },
};

export const lock = () => AuthActions.lock();
