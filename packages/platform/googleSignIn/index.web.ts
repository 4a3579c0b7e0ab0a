import type { googleSignIn as onPhones } from './index';

/** The free kit signs in on phones only; in the browser customers use their e-mail address. */
export const googleSignIn: typeof onPhones = {
  isSupported: false,
  configure: () => {},
  login: async () => ({}),
};
