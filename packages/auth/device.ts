import { activeEnvironmentConfig } from 'packages/config';
import { getDeviceId, getUserAgent as getPlatformUserAgent } from 'packages/platform/application';
import { getRandomBytes } from 'packages/platform/random';
import { defaultKVStore, K_STORAGE_USER_DEVICE_ID } from 'packages/storage';

const INTERNAL_MAIL_DOMAIN = process.env.EXPO_PUBLIC_INTERNAL_MAIL_DOMAIN;

/** The id under which the exchange knows this device. */
export const getDeviceIdWithFallback = () => getDeviceId() ?? defaultKVStore.getString(K_STORAGE_USER_DEVICE_ID);

export const generateRandomDeviceId = () =>
  `random-${Array.from(getRandomBytes(8), (byte) => byte.toString(16).padStart(2, '0')).join('')}`;

let madeUp: string | undefined;

/** Start-up calls it before anything asks for the id. */
export function ensureDeviceId(): void {
  if (getDeviceIdWithFallback()) return;
  madeUp = generateRandomDeviceId();
  defaultKVStore.set(K_STORAGE_USER_DEVICE_ID, madeUp);
}

/** The id that this start had to make up because the device gave none; it is told once. */
export function takeMadeUpDeviceId(): string | undefined {
  const id = madeUp;
  madeUp = undefined;
  return id;
}

/** Test builds and the test accounts of our own people can be told apart in the exchange's logs. */
export function getUserAgent(email = ''): string {
  const agent = getPlatformUserAgent();
  const isPlain = activeEnvironmentConfig.IS_PRODUCTION || agent.toLowerCase().startsWith('dovra');
  const named = isPlain ? agent : `Dovra ${agent.charAt(0).toUpperCase()}${agent.slice(1)}`;
  const isInternal = INTERNAL_MAIL_DOMAIN && email.startsWith('sdet.') && email.endsWith(`@${INTERNAL_MAIL_DOMAIN}`);
  return isInternal ? named.replace('Dovra', 'Dovra Internal') : named;
}
