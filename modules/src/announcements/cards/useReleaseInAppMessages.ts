import { useIsFocused } from '@react-navigation/native';
import { useIsActive } from 'packages/platform/application/useIsActive';
import { messaging } from 'packages/platform/messaging';
import { useEffect } from 'react';

/** Messages of the messaging service open over the calling screen only, never over a form with money in it. */
export function useReleaseInAppMessages(): void {
  const isFocused = useIsFocused();
  const isActive = useIsActive();
  useEffect(() => {
    if (!isFocused) void messaging.holdInAppMessages(true);
    else if (isActive) void messaging.holdInAppMessages(false);
  }, [isFocused, isActive]);
}
