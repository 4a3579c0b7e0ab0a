/*
 * Keeps the phone module's shape in a browser: listeners are never called, events go nowhere, and
 * only `createLink` fails, by rejecting.
 */
import type { attribution as onPhones } from './index';

/** Installations happen on phones only. */
export const attribution: typeof onPhones = {
  start() {},
  onDeepLink: () => () => {},
  onInstallData: () => () => {},
  logEvent() {},
  setUserId() {},
  createLink: async () => {
    throw new Error('No link can be made: attribution is for phones');
  },
};
