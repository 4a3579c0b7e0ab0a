import type * as onPhones from './SpokenAlert';

/** Browsers speak each text that appears as an alert. */
export const SpokenAlert: typeof onPhones.SpokenAlert = () => null;
