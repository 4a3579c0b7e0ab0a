/*
 * Gives the phone module's answers in a browser, each function typed after its counterpart there
 * so that callers need not tell them apart. A version, name or bundle id that is not set comes
 * back as an empty string.
 */
import Constants from 'expo-constants';
import type * as onPhones from './index';

export const getAppVersion: typeof onPhones.getAppVersion = () => Constants.expoConfig?.version ?? '';
export const getAppName: typeof onPhones.getAppName = () => Constants.expoConfig?.name ?? '';
export const getBundleId: typeof onPhones.getBundleId = () => process.env.EXPO_PUBLIC_APPLICATION_ID ?? '';
/** A browser tells nobody which one it is, so the app's own fallback id serves here. */
export const getDeviceId: typeof onPhones.getDeviceId = () => undefined;

export const getOS: typeof onPhones.getOS = () => 'web';
export const getDeviceName: typeof onPhones.getDeviceName = () => Constants.deviceName ?? '';
export const getDeviceType: typeof onPhones.getDeviceType = () => 'Browser';
export const getDeviceBrand: typeof onPhones.getDeviceBrand = getDeviceName;
/**
 * The phone module also gives -1 where no API level is known, so a check for a minimum level fails
 * here.
 */
export const getApiLevelSync: typeof onPhones.getApiLevelSync = () => -1;
export const getFontScale: typeof onPhones.getFontScale = () => 1;
export const getUserAgent: typeof onPhones.getUserAgent = () => navigator.userAgent;
