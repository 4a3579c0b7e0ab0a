import type { appleSignIn as onPhones } from './index';

/** In the browser customers use their e-mail address. */
export const appleSignIn: typeof onPhones = { isSupported: false, login: async () => ({ nonce: '' }) };
