import type { EventProperties, Revenue, TrackedUser, TrackingAdapter } from '../TrackingAdapter';

/** Hands every call to every back end, in order; one that fails harms neither the others nor the caller. */
export class AggregatorTrackingAdapter implements TrackingAdapter {
  constructor(private readonly adapters: TrackingAdapter[]) {}

  logEvent = (name: string, properties?: EventProperties) => this.each((adapter) => adapter.logEvent(name, properties));
  revenue = (record: Revenue) => this.each((adapter) => adapter.revenue(record));
  setUser = (user?: TrackedUser | null, onDone?: () => void) => this.each((adapter) => adapter.setUser(user, onDone));
  setUserProperties = (key: string, value: unknown) => this.each((adapter) => adapter.setUserProperties(key, value));

  private each(call: (adapter: TrackingAdapter) => void) {
    for (const adapter of this.adapters) {
      try {
        call(adapter);
      } catch {
        // Nobody can act on a lost event.
      }
    }
  }
}
