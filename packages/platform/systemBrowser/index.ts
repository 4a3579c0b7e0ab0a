import { openBrowserAsync } from 'expo-web-browser';

/** Shows an address in the system's browser view over the app; rejects when the device has none. */
export async function openBrowserView(address: string): Promise<void> {
  await openBrowserAsync(address);
}
