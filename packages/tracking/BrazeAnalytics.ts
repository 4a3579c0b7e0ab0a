import { messaging } from 'packages/platform/messaging';
import { defaultKVStore, whenCustomerLeaves } from 'packages/storage';
import type { EventProperties } from './TrackingAdapter';

type Attribute = Parameters<typeof messaging.setAttribute>;

const ignoreFailure = (call: Promise<unknown>) =>
  call.then(
    () => {},
    () => {},
  );

const KNOWS_CUSTOMER = 'messaging_knows_customer';
const markKnown = async () => defaultKVStore.set(KNOWS_CUSTOMER, true);

/** Tells the messaging service about the customer. Nobody waits for it, and it never fails its caller. */
export const BrazeAnalytics = {
  logBrazeEvent: (name: string, properties?: EventProperties, onError?: (error: unknown) => void) =>
    ignoreFailure(messaging.logEvent(name, properties).catch(onError)),
  changeUser: (id: string) => ignoreFailure(Promise.all([messaging.changeUser(id), markKnown()])),
  setBrazeEmail: (email: string) => ignoreFailure(messaging.setEmail(email)),
  setBrazePhoneNumber: (phoneNumber: string) => ignoreFailure(messaging.setPhoneNumber(phoneNumber)),
  setBrazeLanguage: (code: string) => ignoreFailure(messaging.setLanguage(code)),
  setBrazeCustomAttribute: (key: Attribute[0], value: Attribute[1], merge?: Attribute[2]) =>
    ignoreFailure(messaging.setAttribute(key, value, merge)),
};

// Campaigns would go on reaching them here. What a guest did before their first log-in is kept for them.
whenCustomerLeaves(() => {
  if (!defaultKVStore.getBoolean(KNOWS_CUSTOMER)) return;
  defaultKVStore.delete(KNOWS_CUSTOMER);
  void ignoreFailure(messaging.forgetCustomer());
});
