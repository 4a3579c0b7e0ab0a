import dayjs from 'dayjs';
import { defaultKVStore } from 'packages/storage';
import { useEffect, useEffectEvent } from 'react';
import { useTracking } from './TrackingContext';

/** Reports a page view once a day; the last one is remembered on the device under the key. */
export function useFirstViewOfDay(event: string, key: string, properties?: Record<string, string>): void {
  const { logEvent } = useTracking();
  const report = useEffectEvent(() => logEvent(event, properties));
  useEffect(() => {
    const now = dayjs();
    const last = defaultKVStore.getString(key);
    if (last && dayjs(last).isSame(now, 'day')) return;
    report();
    defaultKVStore.set(key, now.toISOString());
  }, [key]);
}
