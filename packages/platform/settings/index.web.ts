/** A page cannot open the settings of the system it runs on. */
export const openAppSettings = async () => {};
export const openDateSettings = async () => {};
