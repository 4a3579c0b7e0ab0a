import { defaultKVStore } from 'packages/storage';
import { useCallback, useSyncExternalStore } from 'react';
import { hasCreatePinSync } from './pin';
import { useAuth } from './useAuth';
import { useAuthBoundStore } from './useAuthBoundStore';

/** The same for code outside of screens. */
export const isAppLocked = () => !useAuthBoundStore.getState().auth.isLoggedIn && hasCreatePinSync();

/** Also hears of a PIN that another tab of the browser has stored. */
export function useHasPin(): boolean {
  const subscribe = useCallback((onChange: () => void) => defaultKVStore.subscribe(onChange), []);
  return useSyncExternalStore(subscribe, hasCreatePinSync);
}

/** Signed out on a device that still has its PIN: the app waits behind the lock screen. */
export function useIsAppLocked(): boolean {
  const { isLoggedIn } = useAuth();
  const hasPin = useHasPin();
  return !isLoggedIn && hasPin;
}
