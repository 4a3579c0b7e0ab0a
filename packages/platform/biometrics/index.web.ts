import type * as onPhones from './index';

/** A browser recognises customers for a server only, not for the page. */
export const getBiometricKinds: typeof onPhones.getBiometricKinds = async () => [];
export const askForBiometrics: typeof onPhones.askForBiometrics = async () => false;
