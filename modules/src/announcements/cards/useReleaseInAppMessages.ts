import { useIsFocused } from '@react-navigation/native';
import { useIsActive } from 'packages/platform/application/useIsActive';
import { isCoveredByLayer, onLayerChange } from 'packages/platform/layer/topmost';
import { messaging } from 'packages/platform/messaging';
import { useEffect, useSyncExternalStore } from 'react';

/** Messages of the messaging service open over the calling screen only, never over a form with money in it or a sheet. */
export function useReleaseInAppMessages(): void {
  const isCovered = useSyncExternalStore(onLayerChange, isCoveredByLayer);
  const isInView = useIsFocused() && !isCovered;
  const isActive = useIsActive();
  useEffect(() => {
    if (!isInView) void messaging.holdInAppMessages(true);
    else if (isActive) void messaging.holdInAppMessages(false);
  }, [isInView, isActive]);
}
