import { useIsFocused } from '@react-navigation/native';
import { useTracking } from 'packages/tracking';
import { useEffect } from 'react';

/** Reports a tab's page each time that the customer gets to see it. */
export function useTabViewEvent(event: string, isTabActive: boolean): void {
  const { logEvent } = useTracking();
  const isSeen = useIsFocused() && isTabActive;
  useEffect(() => {
    if (isSeen) logEvent(event);
  }, [isSeen, event, logEvent]);
}
