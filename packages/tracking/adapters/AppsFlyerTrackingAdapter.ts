/*
 * Lets the injected handlers translate each event or revenue, then passes the result to
 * `attribution`. The handlers decide the names, and one call may yield several events or none. The
 * customer's id goes straight through, past the handlers.
 */
import { attribution } from 'packages/platform/attribution';
import type { EventProperties, Revenue, TrackedUser, TrackingAdapter } from '../TrackingAdapter';

type AppsFlyerEvents = { eventNames: string[]; eventProperties: EventProperties };

type AppsFlyerHandlers = {
  logEventHandler: (name: string, properties?: EventProperties) => AppsFlyerEvents;
  revenueEventHandler: (amount: Revenue['amount'], properties: Revenue['properties']) => AppsFlyerEvents;
};

/** Attribution: the few events by which campaigns are measured. */
export class AppsFlyerTrackingAdapter implements TrackingAdapter {
  constructor(private readonly handlers: AppsFlyerHandlers) {}

  logEvent(name: string, properties?: EventProperties): void {
    this.send(this.handlers.logEventHandler(name, properties));
  }

  revenue({ amount, properties }: Revenue): void {
    this.send(this.handlers.revenueEventHandler(amount, properties));
  }

  setUser(user?: TrackedUser | null): void {
    attribution.setUserId(user?.user_id ?? '');
  }

  /** Attribution keeps no attributes of a customer. */
  setUserProperties(): void {}

  private send({ eventNames, eventProperties }: AppsFlyerEvents): void {
    // Two names send two events with the same properties object; an empty list sends nothing,
    // which is how a handler keeps an event back.
    for (const name of eventNames) attribution.logEvent(name, eventProperties);
  }
}
