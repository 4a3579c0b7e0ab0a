import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const subscribe = (onChange: () => void) => {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
};
const isActive = () => AppState.currentState === 'active';

/** Whether the customer looks at the calling screen: it is on top, and the app is in the foreground. */
export function useIsActiveFocused(): boolean {
  const isFocused = useIsFocused();
  return useSyncExternalStore(subscribe, isActive) && isFocused;
}
