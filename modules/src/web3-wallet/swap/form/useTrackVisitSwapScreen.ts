import { useIsActiveFocused } from 'modules/shared/controls/useIsActiveFocused';
import { useTracking } from 'packages/tracking';
import { useEffect } from 'react';
import { K_TRACKING_DOVRA_PAGE_VIEW_WEB3_SWAP_SCREEN } from '../events';

/** Counts each time that somebody looks at a page where tokens are swapped. */
export function useTrackVisitSwapScreen(): void {
  const { logEvent } = useTracking();
  const isInView = useIsActiveFocused();
  useEffect(() => {
    if (isInView) logEvent(K_TRACKING_DOVRA_PAGE_VIEW_WEB3_SWAP_SCREEN);
  }, [isInView, logEvent]);
}
