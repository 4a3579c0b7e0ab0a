/*
 * Logs an event unless the wallet's store already has today's date for this customer and key.
 */
import dayjs from 'dayjs';
import { useW3WStore } from 'modules/web3-wallet/core/public';
import { useAuth } from 'packages/auth';
import { useTracking } from 'packages/tracking';
import { useEffect, useEffectEvent } from 'react';

/** Tells the analytics once a day that this customer does something. */
export function useTrackDaily(event: string, key: 'openBrowserScreen' | 'openUrl', isDone = true): void {
  const { logEvent } = useTracking();
  const id = useAuth().user?.user_id;
  const report = useEffectEvent((who: string) => {
    const { lastTrackingDate, updateLastTrackingDate } = useW3WStore.getState().W3WTracking;
    const last = lastTrackingDate[who]?.[key];
    // Calendar days count, not 24 hours: 23:59 and 00:01 are two days.
    if (last && dayjs(last).isSame(dayjs(), 'day')) return;
    logEvent(event);
    updateLastTrackingDate(who, { [key]: new Date().toISOString() });
  });
  // Waits for a signed-in customer and for `isDone`; a change of either asks again.
  useEffect(() => {
    if (id && isDone) report(id);
  }, [id, isDone]);
}
