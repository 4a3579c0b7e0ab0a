import { firstScreen } from 'packages/platform/firstScreen';
import { Platform } from 'react-native';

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
