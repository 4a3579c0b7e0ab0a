import type { secureStorage as onPhones } from './index';

const nameOf = (name: string) => `key-store/${name}`;

/**
 * A browser has no key store that answers at once, so keys lie beside the data that they lock. That keeps secrets out of
 * plain sight, as in a copied value, a screenshot of the developer tools or a log of the storage. It does not stop a
 * script that runs in this page, nor anyone who can read this browser's profile: against them there is the short life of
 * the token, and the PIN, which the server asks for together with this device's key.
 */
export const secureStorage: typeof onPhones = {
  get(name) {
    try {
      return window.localStorage.getItem(nameOf(name)) ?? undefined;
    } catch {
      return undefined;
    }
  },
  set(name, value) {
    try {
      window.localStorage.setItem(nameOf(name), value);
    } catch {
      // A browser that keeps nothing keeps no data that this key could open later.
    }
  },
};
