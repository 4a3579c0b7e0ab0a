import type { helpDesk as onPhones } from './index';

/**
 * Whoever opens a page can read everything in it, so this build carries no key. Its tickets go to an address of the
 * exchange, which adds the key and passes them on; without one there are no tickets from a browser.
 */
export const helpDesk: typeof onPhones = {
  domain: process.env.EXPO_PUBLIC_FRESHDESK_RELAY_URL,
  key: undefined,
};
