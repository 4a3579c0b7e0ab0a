import { messaging } from 'packages/platform/messaging';
import type { EventProperties } from './TrackingAdapter';

type Attribute = Parameters<typeof messaging.setAttribute>;

const ignoreFailure = (call: Promise<unknown>) =>
  call.then(
    () => {},
    () => {},
  );

/** Tells the messaging service about the customer. Nobody waits for it, and it never fails its caller. */
export const BrazeAnalytics = {
  logBrazeEvent: (name: string, properties?: EventProperties, onError?: (error: unknown) => void) =>
    ignoreFailure(messaging.logEvent(name, properties).catch(onError)),
  changeUser: (id: string) => ignoreFailure(messaging.changeUser(id)),
  setBrazeEmail: (email: string) => ignoreFailure(messaging.setEmail(email)),
  setBrazePhoneNumber: (phoneNumber: string) => ignoreFailure(messaging.setPhoneNumber(phoneNumber)),
  setBrazeLanguage: (code: string) => ignoreFailure(messaging.setLanguage(code)),
  setBrazeCustomAttribute: (key: Attribute[0], value: Attribute[1], merge?: Attribute[2]) =>
    ignoreFailure(messaging.setAttribute(key, value, merge)),
};
