import dayjs from 'dayjs';
import { defaultKVStore } from 'packages/storage';
import { useEffect } from 'react';
import { useTracking } from './TrackingContext';

/** Reports a page view once a day; the last one is remembered on the device under the key. */
export function useFirstViewOfDay(event: string, key: string): void {
  const { logEvent } = useTracking();
  useEffect(() => {
    const now = dayjs();
    const last = defaultKVStore.getString(key);
    if (last && dayjs(last).isSame(now, 'day')) return;
    logEvent(event);
    defaultKVStore.set(key, now.toISOString());
  }, [event, key, logEvent]);
}
