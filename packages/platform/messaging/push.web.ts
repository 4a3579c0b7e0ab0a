/*
 * Gives a browser the same calls as a phone, with questions that resolve to "unavailable" or
 * undefined.
 */
import type { pushMessaging as onPhones, PushPermission } from './push';

const nothing = async () => undefined;
const unavailable = async (): Promise<PushPermission> => ({ status: 'unavailable' });
/**
 * Drops the listener, yet returns a function so that callers can unsubscribe as usual.
 */
const silence = () => () => {};

/** The exchange sends its messages to phones only. */
export const pushMessaging: typeof onPhones = {
  checkPermission: unavailable,
  requestPermission: unavailable,
  getToken: nothing,
  deleteToken: nothing,
  getAppleToken: nothing,
  onTokenRefresh: silence,
  onMessage: silence,
  onNotificationOpened: silence,
  getInitialNotification: nothing,
};
