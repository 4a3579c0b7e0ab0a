import { useAuthActions } from 'packages/auth/useAuthActions';
import { type TrackingAdapter, useTracking } from 'packages/tracking';
import { useEffect, useLayoutEffect } from 'react';
import { useIsMFAEnabled } from '../codes/useIsMFAEnabled';
import { checkDeviceClock } from '../deviceClock';

type App = { tracking: TrackingAdapter; isMFAEnabled: boolean; logout: () => Promise<void> };

let current: App | undefined;

/** What calls need of the running app when they settle. */
export function app(): App {
  if (!current) throw new Error('Requests cannot ask for codes or end a sign-in: <RequestPipeline /> is not mounted.');
  return current;
}

/**
 * Mounted once, inside all providers. Requests read what it knows when they settle: so the providers' own have it too, and
 * a screen pays nothing for those that it may send.
 */
export function RequestPipeline() {
  const { logout } = useAuthActions();
  const tracking = useTracking();
  const isMFAEnabled = useIsMFAEnabled();
  // In time for a refusal that only a wrong clock explains.
  useEffect(() => void checkDeviceClock(), []);
  useLayoutEffect(() => {
    current = { tracking, isMFAEnabled, logout };
  }, [tracking, isMFAEnabled, logout]);
  return null;
}
