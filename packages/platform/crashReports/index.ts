import { outsideKit } from '../outsideKit';

const kit = outsideKit('Crash reports', async () => {
  const firebase = await import('@react-native-firebase/crashlytics');
  return { ...firebase, service: firebase.getCrashlytics() };
});

/** What the next crash report says about the time before the crash. */
export const crashReports = {
  log: (message: string) => kit.tell(({ log, service }) => log(service, message)),
  setUserId: (id: string) => kit.tell(({ setUserId, service }) => setUserId(service, id)),
  setAttribute: (key: string, value: string) =>
    kit.tell(({ setAttribute, service }) => setAttribute(service, key, value)),
};
