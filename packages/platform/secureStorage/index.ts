import * as SecureStore from 'expo-secure-store';

/**
 * The system's key store. What lies here stays on this phone, backups included, and can be read from the first unlock
 * after a restart.
 */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secureStorage = {
  get: (name: string): string | undefined => SecureStore.getItem(name, options) ?? undefined,
  set: (name: string, value: string): void => SecureStore.setItem(name, value, options),
};
