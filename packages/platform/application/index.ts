import { requireOptionalNativeModule } from 'expo';
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { PixelRatio, Platform } from 'react-native';

const DEVICE_TYPES = { 1: 'Handset', 2: 'Tablet', 3: 'Desktop', 4: 'Tv' } as Record<number, string | undefined>;

export const getAppVersion = () => Application.nativeApplicationVersion ?? '';
export const getAppName = () => Application.applicationName ?? '';
export const getBundleId = () => Application.applicationId ?? '';

/**
 * The id that the system gives this installation; another one after a restored backup, and at times none. Kits give the
 * iOS one by a promise only, which is too late for the first request, so a small module of ours reads it.
 */
export const getDeviceId = (): string | undefined =>
  (Platform.OS === 'android'
    ? Application.getAndroidId()
    : requireOptionalNativeModule<{ vendorId: string | null }>('DovraApplication')?.vendorId) || undefined;

export const getOS = (): string => Platform.OS;
export const getDeviceName = () => Device.deviceName ?? Device.modelName ?? '';
export const getDeviceType = () => DEVICE_TYPES[Device.deviceType ?? 0] ?? 'unknown';
export const getDeviceBrand = () => Device.brand ?? '';
export const getApiLevelSync = () => Device.platformApiLevel ?? -1;
export const getFontScale = () => PixelRatio.getFontScale();

/** How this app introduces itself to servers. */
export const getUserAgent = () =>
  `${getAppName()}/${getAppVersion()} (${Device.osName} ${Device.osVersion}; ${Device.modelName})`;
