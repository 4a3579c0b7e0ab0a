/*
 * Gives the log-in screens a function that reports a failed attempt as a tracking event. The
 * caller names the way in and passes the raw error, from which code and reason are drawn.
 */
import { getAppVersion, getUserAgent } from 'packages/auth/user';
import { type ApiError, reasonOf } from 'packages/network';
import { getConnectionDetails } from 'packages/platform/connection/details';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_LOGIN_APPLE_FAILED,
  K_TRACKING_LOGIN_EMAIL_FAILED,
  K_TRACKING_LOGIN_GOOGLE_FAILED,
} from 'packages/tracking/events';
import { useCallback } from 'react';

const events = {
  email: K_TRACKING_LOGIN_EMAIL_FAILED,
  gmail: K_TRACKING_LOGIN_GOOGLE_FAILED,
  apple: K_TRACKING_LOGIN_APPLE_FAILED,
};

/**
 * `type` takes its values from the keys of `events`, so a new way in needs only an entry there to
 * be accepted.
 */
type Failure = { type: keyof typeof events; email?: string; error: unknown; isSignUp?: boolean };

/** Tells developers why a log-in failed. A sign-up does not name the customer, who has no account yet. */
export function useTrackFailedLogin() {
  const tracking = useTracking();
  return useCallback(
    async ({ type, email = '', error, isSignUp = false }: Failure) => {
      // A request that got no answer has no response. The code is then undefined, and
      // JSON.stringify leaves it out: {"message":"..."}.
      const code = (error as ApiError | undefined)?.response?.data?.error?.code;
      if (!isSignUp) tracking.setUser({ appVersion: getAppVersion(), email });
      tracking.logEvent(events[type], {
        ...(await getConnectionDetails()),
        ...(isSignUp ? undefined : { email }),
        error: JSON.stringify({ code, message: reasonOf(error) }),
        type,
        user_agent: getUserAgent(email),
      });
    },
    [tracking],
  );
}
