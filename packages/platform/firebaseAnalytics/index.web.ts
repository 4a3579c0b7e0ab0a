import type { firebaseAnalytics as onPhones } from './index';

/** The browser's events are counted by product analytics alone. */
export const firebaseAnalytics: typeof onPhones = { logEvent() {}, setUserId() {}, setUserProperty() {} };
