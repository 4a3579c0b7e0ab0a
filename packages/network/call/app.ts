import { lock } from 'packages/auth/AuthActions';
import { useAuthActions } from 'packages/auth/useAuthActions';
import { type TrackingAdapter, useTracking } from 'packages/tracking';
import { useEffect } from 'react';
import { useIsMFAEnabled } from '../codes/useIsMFAEnabled';
import { checkDeviceClock } from '../deviceClock';

type App = {
  tracking: Pick<TrackingAdapter, 'logEvent' | 'setUser'>;
  isMFAEnabled: boolean;
  logout: () => Promise<void>;
};

const nothing = () => {};

/**
 * What calls need of the running app when they settle. One component inside all providers keeps it current: so the
 * providers' own calls have it too, and a screen pays nothing for the requests that it may send.
 */
export const app: App = {
  tracking: { logEvent: nothing, setUser: nothing },
  isMFAEnabled: false,
  logout: async () => lock(),
};

export function useServeCalls(): void {
  const { logout } = useAuthActions();
  const tracking = useTracking();
  const isMFAEnabled = useIsMFAEnabled();
  // In time for a refusal that only a wrong clock explains.
  useEffect(() => void checkDeviceClock(), []);
  useEffect(() => {
    Object.assign(app, { tracking, isMFAEnabled, logout });
  }, [tracking, isMFAEnabled, logout]);
}
