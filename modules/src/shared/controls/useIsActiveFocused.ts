import { useIsFocused } from '@react-navigation/native';
import { useIsActive } from 'packages/platform/application/useIsActive';

/** Whether the customer looks at the calling screen: it is on top, and the app is in the foreground. */
export function useIsActiveFocused(): boolean {
  const isFocused = useIsFocused();
  return useIsActive() && isFocused;
}
