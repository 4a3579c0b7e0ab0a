/*
 * Keeps the time of the latest failed unlock in storage and logs an event when a failure falls in
 * another minute than the one before.
 */
import { getDeviceIdWithFallback } from 'packages/auth/user';
import { getConnectionDetails } from 'packages/platform/connection/details';
import { AppAsyncStorage, customerKey } from 'packages/storage';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_LOGIN_PIN_ERROR } from 'packages/tracking/events';
import { useCallback } from 'react';

const KEY = customerKey('login_PIN-error_timestamp');
/**
 * The first 16 characters of an ISO time end with the minute.
 */
const MINUTE = 'YYYY-MM-DDTHH:MM'.length;

/** Reports failed unlocks, one for each minute at most. */
export function useTrackingLoginPinError() {
  const tracking = useTracking();
  const trackError = useCallback(
    async (error: string) => {
      const now = new Date().toISOString();
      const last = (await AppAsyncStorage.get(KEY)) ?? now;
      // Saved before the comparison, so unreported failures move the time too. After failures at
      // 10:15:10 and 10:15:50, one at 10:16:05 is reported with 10:15:50 as the last.
      await AppAsyncStorage.set(KEY, now);
      if (last.slice(0, MINUTE) === now.slice(0, MINUTE)) return;
      const network = await getConnectionDetails().catch(() => ({}));
      tracking.logEvent(K_TRACKING_LOGIN_PIN_ERROR, {
        error,
        deviceId: getDeviceIdWithFallback(),
        lastErrorTime: last,
        ...network,
      });
    },
    [tracking],
  );
  return { trackError };
}
