/** Tells every current listener at once, in the order in which they came; later listeners get nothing of it. */
export function createEventStream<Message extends { name: string } = { name: string }>() {
  type Listener = (message: Message) => void;
  const subscriptions = new Set<{ listener: Listener }>();
  return {
    next(message: Message): void {
      for (const subscription of [...subscriptions]) {
        // One that ended while its neighbours were told is no longer there to be told.
        if (subscriptions.has(subscription)) subscription.listener(message);
      }
    },
    subscribe(listener: Listener): { unsubscribe: () => void } {
      const subscription = { listener };
      subscriptions.add(subscription);
      return { unsubscribe: () => void subscriptions.delete(subscription) };
    },
  };
}

/** Asks for a fresh look at what the exchange offers right now. */
export const featureControlEvent = createEventStream();
export const FEATURE_FLAG_CHECK_EVENT = 'FEATURE_FLAG_CHECK_EVENT';
/** Refused requests to these addresses ask for no such look: they are the look itself. */
export const EXCLUDED_FEATURE_CONTROL_URLS = ['fe-api/exchange-status', 'public/exchange-status'];

/** News of the app as a whole, such as a connection that came back. */
export const appEvent = createEventStream();
