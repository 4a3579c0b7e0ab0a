import { getAdvertisingIdAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

/** Asks the customer whether the app may follow them beyond itself; without a yes there is no advertising id. */
export async function requestAdvertisingId(): Promise<string | undefined> {
  const { granted } = await requestTrackingPermissionsAsync();
  return (granted && (await getAdvertisingIdAsync())) || undefined;
}
