/*
 * Passes events to Braze under the names that the injected handlers answer, and drops those left
 * without one. A revenue is translated first by its own handler and then again as an ordinary
 * event. Changing the customer also starts a separate request for the advertising id, which nobody
 * waits for.
 */
import { requestAdvertisingId } from 'packages/platform/trackingPermission';
import { BrazeAnalytics } from '../BrazeAnalytics';
import type { EventProperties, Revenue, TrackedUser, TrackingAdapter } from '../TrackingAdapter';

/** Without a name the service receives nothing. */
type BrazeEvent = { eventName: string | null | undefined; eventProperties?: EventProperties };

type BrazeHandlers = {
  logEventHandler: (name: string, properties?: EventProperties) => BrazeEvent;
  revenueEventHandler: (amount: Revenue['amount'], productId: string, properties: Revenue['properties']) => BrazeEvent;
};

/** Customer messaging: the events that campaigns react to, under the customer's id. */
export class BrazeAnalyticsAdapter implements TrackingAdapter {
  constructor(private readonly handlers: BrazeHandlers) {}

  logEvent(name: string, properties?: EventProperties): void {
    const { eventName, eventProperties } = this.handlers.logEventHandler(name, properties);
    if (eventName) BrazeAnalytics.logBrazeEvent(eventName, eventProperties);
  }

  revenue({ amount, productId, properties }: Revenue): void {
    const { eventName, eventProperties } = this.handlers.revenueEventHandler(amount, productId, properties);
    // The name passes through `logEventHandler` a second time, so that handler must answer the
    // names that `revenueEventHandler` gives out, or the revenue is dropped.
    if (eventName) this.logEvent(eventName, eventProperties);
  }

  setUser(user?: TrackedUser | null, onDone?: () => void): void {
    // Without an id the current customer stays, and `onDone` is not called.
    if (!user?.user_id) return;
    const changed = BrazeAnalytics.changeUser(user.user_id);
    // What `onDone` sends queues up behind the change of customer.
    onDone?.();
    void changed.then(async () => {
      // A failed request counts as no id, so the attribute is left alone.
      const id = await requestAdvertisingId().catch(() => undefined);
      if (id) BrazeAnalytics.setBrazeCustomAttribute('google_advertising_id', id);
    });
  }

  setUserProperties(key: string, value: unknown): void {
    BrazeAnalytics.setBrazeCustomAttribute(key, value as string);
  }
}
