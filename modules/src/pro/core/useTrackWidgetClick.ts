import { getOS } from 'packages/platform/application';
import { useTracking } from 'packages/tracking';
import { useCallback } from 'react';

const K_TRACKING_PRO_CLICK_APP_WIDGET_MARKET = 'Pro: Click - App Widget Market';

/** Records that a customer has come from the market widget on the phone's home screen. */
export function useTrackWidgetClick() {
  const tracking = useTracking();
  return useCallback(
    (Market: string) => tracking.logEvent(K_TRACKING_PRO_CLICK_APP_WIDGET_MARKET, { Market, OS: getOS() }),
    [tracking],
  );
}
