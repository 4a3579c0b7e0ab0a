import { defaultKVStore } from 'packages/storage';
import { useCallback, useSyncExternalStore } from 'react';
import { hasCreatePinSync } from './pin';
import { useAuth } from './useAuth';
import { useAuthBoundStore } from './useAuthBoundStore';

/** The same for code outside of screens. */
export const isAppLocked = () => !useAuthBoundStore.getState().auth.isLoggedIn && hasCreatePinSync();

/** Signed out on a device that still has its PIN: the app waits behind the lock screen. */
export function useIsAppLocked(): boolean {
  const { isLoggedIn } = useAuth();
  const subscribe = useCallback((onChange: () => void) => defaultKVStore.subscribe(onChange), []);
  const hasPin = useSyncExternalStore(subscribe, hasCreatePinSync);
  return !isLoggedIn && hasPin;
}
