import type { LockFunction } from './types';

let lockFunctions: LockFunction[] = [];

/**
 * Locking forgets the sign-in and keeps the PIN. Every part of the app that holds something of the sign-in registers
 * what it has to forget.
 */
export const AuthActions = {
  registerLockFunctions(list: LockFunction[]): void {
    lockFunctions = list;
  },
  lock(): void {
    for (const { execute } of lockFunctions) execute();
  },
};

export const lock = () => AuthActions.lock();
