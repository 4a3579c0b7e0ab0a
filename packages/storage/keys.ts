import { customerKey } from './customerKey';

/** The id that the app gives a device whose system gives it none. */
export const K_STORAGE_USER_DEVICE_ID = 'user_device_id';
/** The address last typed on the log-in screen. */
export const K_STORAGE_USER_EMAIL = customerKey('user_email');
