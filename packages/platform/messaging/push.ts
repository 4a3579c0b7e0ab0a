import type { RemoteMessage } from '@react-native-firebase/messaging';
// biome-ignore lint/correctness/useReactNativePlatformComponents: only asked where `isAskedByAndroid` holds
import { PermissionsAndroid, Platform } from 'react-native';
import { outsideKit } from '../outsideKit';

/** "denied" can still be asked for; "blocked" can be changed in the system's settings only. */
export type PushPermission = { status: 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable' };

const kit = outsideKit('Push messaging', async () => {
  const firebase = await import('@react-native-firebase/messaging');
  return { ...firebase, service: firebase.getMessaging() };
});

const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS;
/** Older Android versions have no such permission: there notifications are allowed until someone turns them off. */
const isAskedByAndroid = Platform.OS === 'android' && Number(Platform.Version) >= 33;

const statusOf = (status: number | undefined): PushPermission => {
  const names = { [-1]: 'denied', 0: 'blocked', 1: 'granted', 2: 'limited', 3: 'limited' } as const;
  return { status: names[status as keyof typeof names] ?? 'unavailable' };
};

/** Messages that the exchange sends to this device. */
export const pushMessaging = {
  async checkPermission(): Promise<PushPermission> {
    if (isAskedByAndroid)
      return { status: (await PermissionsAndroid.check(POST_NOTIFICATIONS)) ? 'granted' : 'denied' };
    return statusOf(await kit.ask(({ hasPermission, service }) => hasPermission(service)));
  },

  async requestPermission(): Promise<PushPermission> {
    if (isAskedByAndroid) {
      const answer = await PermissionsAndroid.request(POST_NOTIFICATIONS);
      return { status: answer === 'never_ask_again' ? 'blocked' : answer };
    }
    return statusOf(
      await kit.ask(({ requestPermission, service }) =>
        requestPermission(service, { alert: true, badge: true, sound: true }),
      ),
    );
  },

  getToken: () => kit.ask(({ getToken, service }) => getToken(service)),
  deleteToken: () => kit.ask(({ deleteToken, service }) => deleteToken(service)),
  /** By which Apple's service itself knows the device; absent elsewhere. */
  getAppleToken: async () =>
    Platform.OS === 'ios' ? kit.ask(({ getAPNSToken, service }) => getAPNSToken(service)) : undefined,
  onTokenRefresh: (listener: (token: string) => void) =>
    kit.listen(({ onTokenRefresh, service }) => onTokenRefresh(service, listener)),

  /** A message that arrives while the app is open. */
  onMessage: (listener: (message: RemoteMessage) => void) =>
    kit.listen(({ onMessage, service }) => onMessage(service, listener)),
  /** A notification whose tap brought the app back. */
  onNotificationOpened: (listener: (message: RemoteMessage) => void) =>
    kit.listen(({ onNotificationOpenedApp, service }) => onNotificationOpenedApp(service, listener)),
  /** The notification whose tap started the app. */
  getInitialNotification: () => kit.ask(({ getInitialNotification, service }) => getInitialNotification(service)),
};
