import { firstScreen } from 'packages/platform/firstScreen';
import { Linking, Platform } from 'react-native';
import { restart } from '../reload/restart';

/**
 * Asks the store once for a newer version, which then loads while the app stays usable. Only Android has such updates:
 * elsewhere the kit would open the store over the first screen.
 */
export async function checkForUpdate(): Promise<void> {
  if (Platform.OS !== 'android') return;
  try {
    await firstScreen;
    const { checkForUpdate: ask, startUpdate } = await import('expo-in-app-updates');
    const { updateAvailable } = await ask();
    if (updateAvailable) await startUpdate(false);
  } catch {
    // The store's answer is a convenience: without it the app starts as usual.
  }
}

/** Whether the store has a newer version than this one; false without an answer. */
export async function hasNewVersion(): Promise<boolean> {
  try {
    const { checkForUpdate: ask } = await import('expo-in-app-updates');
    return (await ask()).updateAvailable;
  } catch {
    return false;
  }
}

/** Where the newest version is: in the store, if this build has one. */
export function getNewVersion(storeAddress: string): void {
  if (storeAddress) void Linking.openURL(storeAddress).catch(() => {});
  else restart();
}
