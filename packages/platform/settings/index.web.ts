import type * as onPhones from './index';

/** A page cannot open the settings of the system it runs on: who would offer them asks here first. */
export const hasAppSettings: boolean = false;
export const openAppSettings = async () => {};
export const offerAppSettings: typeof onPhones.offerAppSettings = () => {};
export const openICloudSettings = async () => {};
export const openDateSettings = async () => {};
