import type { messaging as onPhones } from './index';

const nothing = async () => undefined;

/** The service reaches customers on their phones only. */
export const messaging: typeof onPhones = {
  logEvent: nothing,
  changeUser: nothing,
  setEmail: nothing,
  setPhoneNumber: nothing,
  setLanguage: nothing,
  setAttribute: nothing,
  getDeviceId: nothing,
  getContentCards: nothing,
  onPushEvent: () => () => {},
};

export const getBrazeInitialUrl = nothing;
