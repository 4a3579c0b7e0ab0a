import type { screenshots as onPhones } from './index';

/** No page learns that the screen was photographed. */
export const screenshots: typeof onPhones = {
  requestPermission: async () => false,
  onTaken: () => () => {},
};
