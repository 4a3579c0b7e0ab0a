import { useAuthBoundStore } from 'packages/auth';
import { clearPin, PIN_HAS_CREATE_KEY } from 'packages/auth/credentials';
import { clearQueryCache } from 'packages/network/query/queryClient';
import { AppAsyncStorage, defaultKVStore, K_STORAGE_USER_DEVICE_ID } from 'packages/storage';

/** What the app holds in memory it would save again, so that goes before all else. */
function signOut(): void {
  // Signed out with a PIN, the app would count as locked.
  defaultKVStore.delete(PIN_HAS_CREATE_KEY);
  const { auth, jwt } = useAuthBoundStore.getState();
  auth.setUser(undefined);
  jwt.setJwt('');
  clearQueryCache();
}

/** Forgets the customer, and all that the app has kept of the servers it worked with. */
export async function leaveEnvironment(): Promise<void> {
  const deviceId = defaultKVStore.getString(K_STORAGE_USER_DEVICE_ID);
  signOut();
  await AppAsyncStorage.clearStorage();
  // The device stays the same one in every environment.
  if (deviceId) defaultKVStore.set(K_STORAGE_USER_DEVICE_ID, deviceId);
  await clearPin();
}
