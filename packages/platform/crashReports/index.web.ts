import type { crashReports as onPhones } from './index';

/** A page does not crash the way an app does. */
export const crashReports: typeof onPhones = { log() {}, setUserId() {}, setAttribute() {} };
