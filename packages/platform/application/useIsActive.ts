/*
 * Lets a component render again when the app enters or leaves the foreground.
 */
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/**
 * Kept outside the hook: a new function on each render would make React subscribe anew.
 */
const subscribe = (onChange: () => void) => {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
};
const isActive = () => AppState.currentState === 'active';

/** Whether the app is in the foreground. */
export const useIsActive = () => useSyncExternalStore(subscribe, isActive);
