/*
 * Leaves a trail of event and revenue names in the crash reports; properties, amounts and product
 * ids are dropped.
 */
import { crashReports } from 'packages/platform/crashReports';
import type { Revenue, TrackedUser, TrackingAdapter } from '../TrackingAdapter';

/** Crash reports: what the customer did last, by name only. */
export class CrashlyticsTrackingAdapter implements TrackingAdapter {
  logEvent(name: string): void {
    crashReports.log(name);
  }

  revenue({ properties }: Revenue): void {
    crashReports.log(properties.type);
  }

  setUser(user?: TrackedUser | null): void {
    crashReports.setUserId(user?.user_id ?? '');
  }

  setUserProperties(key: string, value: unknown): void {
    // Everything becomes text: undefined is stored as "undefined", a plain object as "[object
    // Object]".
    crashReports.setAttribute(key, String(value));
  }
}
