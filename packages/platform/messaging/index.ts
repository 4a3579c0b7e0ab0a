import type * as Braze from '@braze/react-native-sdk';
import type { ContentCard, PushNotificationEvent } from '@braze/react-native-sdk';
import { Platform } from 'react-native';
import { outsideKit, required } from '../outsideKit';
import { pushMessaging } from './push';

export type { ContentCard };

type AttributeValue = Parameters<typeof Braze.setCustomUserAttribute>[1];

/** The service knows the apps of the two stores apart, and sends push messages only to the one whose key this is. */
const key = Platform.select({
  android: process.env.EXPO_PUBLIC_BRAZE_ANDROID_API_KEY,
  ios: process.env.EXPO_PUBLIC_BRAZE_IOS_API_KEY,
});

const settings = () =>
  [
    required(`BRAZE_${Platform.OS.toUpperCase()}_API_KEY`, key),
    required('BRAZE_ENDPOINT', process.env.EXPO_PUBLIC_BRAZE_ENDPOINT),
  ] as const;

const kit = outsideKit('Customer messaging', async () => {
  const own = settings();
  const { default: braze } = await import('@braze/react-native-sdk');
  braze.initialize(...own);
  return braze;
});

/** Campaigns for customers: who they are, what they did, and the messages that the service pushes to them. */
export const messaging = {
  logEvent: (name: string, properties?: object) => kit.ask((braze) => braze.logCustomEvent(name, properties)),
  changeUser: (id: string) => kit.ask((braze) => braze.changeUser(id)),
  /**
   * The kit has no way back to nobody but to forget all that it knows, and is off after that. Android's may have forgotten
   * its settings, too.
   */
  async forgetCustomer() {
    await kit.ask((braze) => {
      braze.wipeData();
      if (Platform.OS === 'android') braze.initialize(...settings());
      braze.enableSDK();
    });
    // The service sends to whom an address was registered for last. That of an iPhone stays the same.
    const address = await pushMessaging.getAppleToken();
    if (address) await kit.ask((braze) => braze.registerPushToken(address));
  },
  setEmail: (email: string) => kit.ask((braze) => braze.setEmail(email)),
  setPhoneNumber: (number: string) => kit.ask((braze) => braze.setPhoneNumber(number)),
  setLanguage: (code: string) => kit.ask((braze) => braze.setLanguage(code)),
  setAttribute: (key: string, value: AttributeValue, merge = false) =>
    kit.ask((braze) => braze.setCustomUserAttribute(key, value, merge)),

  /** The service's id of this device; absent when the kit is off. */
  getDeviceId: () =>
    kit.ask(
      (braze) =>
        new Promise<string | undefined>((resolve, reject) => {
          braze.getDeviceId((error, id) => (error ? reject(error) : resolve(id)));
        }),
    ),

  /** Fresh from the service; the older question that this kit recommends doesn't tell when the answer is there. */
  getContentCards: () => kit.ask((braze) => braze.getContentCards()),
  logContentCardClicked: (id: string) => kit.ask((braze) => braze.logContentCardClicked(id)),
  logContentCardImpression: (id: string) => kit.ask((braze) => braze.logContentCardImpression(id)),
  /**
   * Messages over the app wait while they are held back. On iOS they open as they come: the kit would throw away what it
   * holds there, and never let go again.
   */
  holdInAppMessages: async (isHeld: boolean) => {
    if (Platform.OS === 'android') await kit.ask((braze) => void braze.subscribeToInAppMessage(!isHeld));
  },

  /** A push message of this service has arrived or was acted on. */
  onPushEvent: (listener: (event: PushNotificationEvent) => void) =>
    kit.listen((braze) => {
      const subscription = braze.addListener('pushNotificationEvent', listener);
      return () => subscription.remove();
    }),
};

let initialUrl: Promise<string | undefined> | undefined;

/**
 * The address behind the push message that launched the app. It decides on the first screen, so this one question does
 * not wait for it. Android's kit forgets the message with its first answer, and several want to know.
 */
export function getBrazeInitialUrl(): Promise<string | undefined> {
  initialUrl ??= askForInitialUrl();
  return initialUrl;
}

async function askForInitialUrl(): Promise<string | undefined> {
  if (!key) return undefined;
  try {
    const { default: braze } = await import('@braze/react-native-sdk');
    return await new Promise((resolve) => braze.getInitialPushPayload((push) => resolve(push?.url || undefined)));
  } catch {
    return undefined;
  }
}
