import { useFocusEffect } from '@react-navigation/native';
import { useTracking } from 'packages/tracking';
import { useCallback, useRef } from 'react';

/** Tells the analytics, once for each visit, that a page was scrolled: `onScrollEndDrag={useTrackScrollW3W(EVENT)}`. */
export function useTrackScrollW3W(event: string): () => void {
  const { logEvent } = useTracking();
  const isTold = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isTold.current = false;
    }, []),
  );
  return useCallback(() => {
    if (isTold.current) return;
    isTold.current = true;
    logEvent(event);
  }, [event, logEvent]);
}
