import { errorMonitor } from 'packages/platform/errorMonitor';
import type { EventProperties, Revenue, TrackingAdapter } from '../TrackingAdapter';

/** The error monitor: what led to an error. */
export class SentryAnalyticsAdapter implements TrackingAdapter {
  logEvent(name: string, data?: EventProperties): void {
    errorMonitor.addBreadcrumb({ category: 'tracking', message: name, data });
  }

  revenue({ properties }: Revenue): void {
    this.logEvent(properties.type);
  }

  /** Whoever signs the customer in names them to the monitor, by e-mail address alone. */
  setUser(): void {}

  setUserProperties(key: string, value: unknown): void {
    errorMonitor.setTag(key, String(value));
  }
}
