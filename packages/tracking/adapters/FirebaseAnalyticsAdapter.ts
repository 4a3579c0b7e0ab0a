/*
 * Asks the injected handler what kind of event a name stands for, and sends it to Firebase
 * accordingly. Sign-ups and log-ins go out with their method only. Other events get a shortened
 * name and their plain properties. Revenues take the same path, with amount and product added to
 * their properties.
 */
import { firebaseAnalytics } from 'packages/platform/firebaseAnalytics';
import type { EventProperties, Revenue, TrackedUser, TrackingAdapter } from '../TrackingAdapter';

export enum EventType {
  Signup = 'sign_up',
  Login = 'login',
  Other = 'other',
}

export enum EventMethod {
  Email = 'email',
  Gmail = 'gmail',
  Other = 'other',
}

type FirebaseHandlers = { logEventHandler: (name: string) => { method: EventMethod; type: EventType } };

const MAX_NAME_LENGTH = 40;

/** The service takes names of letters, digits and "_" only, and plain values. */
const asName = (text: string) => text.replace(/\W+/g, '_').slice(0, MAX_NAME_LENGTH);

/**
 * Lists, objects, null and undefined are left out: { coin: 'BTC', tags: ['a'], note: null }
 * becomes { coin: 'BTC' }.
 */
const plainValues = (properties: EventProperties = {}) =>
  Object.fromEntries(
    Object.entries(properties).filter(([, value]) => ['string', 'number', 'boolean'].includes(typeof value)),
  ) as Record<string, string | number | boolean>;

/** Firebase Analytics: sign-ups and log-ins under its own names, everything else with the full name beside it. */
export class FirebaseAnalyticsAdapter implements TrackingAdapter {
  constructor(private readonly handlers: FirebaseHandlers) {}

  logEvent(name: string, properties?: EventProperties): void {
    const { method, type } = this.handlers.logEventHandler(name);
    // `event` stands last, so it wins over a property of the same name. It is what tells two
    // events apart when their names are equal after the cut.
    if (type === EventType.Other) firebaseAnalytics.logEvent(asName(name), { ...plainValues(properties), event: name });
    else firebaseAnalytics.logEvent(type, { method });
  }

  revenue({ amount, productId, properties }: Revenue): void {
    // `amount` and `product_id` follow the spread and replace properties with those names.
    this.logEvent(properties.type, { ...properties, amount: Number(amount), product_id: productId });
  }

  setUser(user?: TrackedUser | null): void {
    firebaseAnalytics.setUserId(user?.user_id || null);
  }

  setUserProperties(key: string, value: unknown): void {
    firebaseAnalytics.setUserProperty(key, String(value));
  }
}
