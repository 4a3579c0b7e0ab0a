import { defaultKVStore } from 'packages/storage';
import { useCallback, useSyncExternalStore } from 'react';
import { hasCreatePinSync } from './pin';
import { useAuth } from './useAuth';

/** Signed out on a device that still has its PIN: the app waits behind the lock screen. */
export function useIsAppLocked(): boolean {
  const { isLoggedIn } = useAuth();
  const subscribe = useCallback((onChange: () => void) => defaultKVStore.subscribe(onChange), []);
  const hasPin = useSyncExternalStore(subscribe, hasCreatePinSync);
  return !isLoggedIn && hasPin;
}
