/*
 * Sends events, the user's id and single user properties to Firebase Analytics. All three go
 * through one shared kit, whose loader imports the library and adds the analytics instance that
 * each call passes on as `service`.
 */
import { outsideKit } from '../outsideKit';

type Parameters = Record<string, string | number | boolean>;

const kit = outsideKit('Firebase Analytics', async () => {
  const firebase = await import('@react-native-firebase/analytics');
  return { ...firebase, service: firebase.getAnalytics() };
});

export const firebaseAnalytics = {
  logEvent: (name: string, parameters: Parameters) =>
    kit.tell(({ logEvent, service }) => logEvent(service, name, parameters)),
  setUserId: (id: string | null) => kit.tell(({ setUserId, service }) => setUserId(service, id)),
  setUserProperty: (key: string, value: string) =>
    kit.tell(({ setUserProperties, service }) => setUserProperties(service, { [key]: value })),
};
