// In place of the parts of kits that only a phone has: what kits publish for tests, or else as little as the app needs.
import { webcrypto } from 'node:crypto';

/** A native part that does whatever it is told, and answers nothing. */
const mockSilentPart = () => new Proxy({}, { get: (_, name) => (name === 'then' ? undefined : () => undefined) });

jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
// Gestures look for the runtime of worklets, which only phones have.
jest.mock('react-native-gesture-handler/lib/module/handlers/gestures/installUIRuntimeBindings', () => ({
  installUIRuntimeBindings() {},
}));

jest.mock('expo-application', () => ({
  applicationName: 'Dovra',
  nativeApplicationVersion: require('../package.json').version,
  get applicationId() {
    return process.env.EXPO_PUBLIC_APPLICATION_ID;
  },
  getAndroidId: () => 'phone',
}));
// Its own stand-in gives everybody the same empty id.
jest.mock('expo-crypto', () => {
  const { randomBytes, randomUUID } = require('node:crypto');
  return { randomUUID, getRandomBytes: (count: number) => new Uint8Array(randomBytes(count)) };
});
jest.mock('lottie-react-native', () => {
  const { Component, createElement } = require('react');
  return class Film extends Component {
    play() {}
    pause() {}
    reset() {}
    render = () => createElement('LottieView', (this as unknown as { props: object }).props);
  };
});
jest.mock('react-native-nitro-modules', () => ({
  NitroModules: { createHybridObject: mockSilentPart, box: (value: unknown) => value },
  getHostComponent: () => 'View',
}));
jest.mock('react-native-webview', () => ({ __esModule: true, default: 'WebView', WebView: 'WebView' }));

// Kits without keys, and kits that know better, say so at every start.
Object.assign(console, { info() {}, warn() {} });
// Answers arrive at any time, so React is not to expect each update within `act`.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });

const { Linking, NativeModules, Platform, UIManager, View } = require('react-native');
Linking.openURL.mockResolvedValue(undefined);
Linking.openSettings.mockResolvedValue(undefined);
UIManager.getViewManagerConfig = () => ({});
View.prototype.getBoundingClientRect = () => ({ top: 0, right: 0, bottom: 0, left: 0, width: 0, height: 0 });
// A version of Android that asks before an app may notify, and somebody who has not been asked yet.
if (Platform.OS === 'android') Platform.constants.Version = 35;
const ripples = { hotspotUpdate() {}, setPressed() {} };
// biome-ignore lint/suspicious/noReactNativeDeepImports: it draws ripples, which React Native's own stand-in has forgotten
Object.assign(require('react-native/Libraries/Components/View/ViewNativeComponent'), { Commands: ripples });
NativeModules.PermissionsAndroid = { checkPermission: async () => false, requestPermission: async () => 'granted' };
Object.assign(NativeModules, { YMChat: mockSilentPart(), YMEventEmitter: mockSilentPart() });
// Expo's app for trying things out has calendars that refuse.
delete NativeModules.NativeUnimoduleProxy.exportedMethods.ExpoGo;

// Expo puts native ones in their places.
require('expo');
const { expo, fetchOfNode } = globalThis as unknown as { expo: { modules: object }; fetchOfNode: typeof fetch };
Object.defineProperty(globalThis, 'crypto', { value: webcrypto, configurable: true });
Object.defineProperty(globalThis, 'fetch', { value: fetchOfNode });
Object.assign(expo.modules, require('./nativeParts').nativeParts);

/** The app is in the foreground: what rests in the background has to run. */
Object.assign(require('react-native').AppState, { currentState: 'active' });
