import { firstScreen } from 'packages/platform/firstScreen';

/** Asks the store once for a newer version, which then loads while the app stays usable. */
export async function checkForUpdate(): Promise<void> {
  try {
    await firstScreen;
    const { checkForUpdate: ask, startUpdate } = await import('expo-in-app-updates');
    const { updateAvailable } = await ask();
    if (updateAvailable) await startUpdate();
  } catch {
    // The store's answer is a convenience: without it the app starts as usual.
  }
}
