/*
 * Builds the base headers of a retail request afresh on each call, from the auth store, device
 * storage and the environment. `sendCode` passes them to `fetch`, where a request's own headers
 * win over them.
 */
import { getEmailCredential } from 'packages/auth/pin';
import { useAuthBoundStore } from 'packages/auth/useAuthBoundStore';
import { getAppVersion, getDeviceIdWithFallback, getUserAgent } from 'packages/auth/user';
import { activeEnvironmentConfig } from 'packages/config';
import { connectionHeaders } from 'packages/platform/requestHeaders';
import { defaultKVStore, K_STORAGE_USER_EMAIL } from 'packages/storage';
import type { RequestHeaders } from '../types';

/** What every retail request says of the app, the device and the customer. */
export function appHeaders(token: string): RequestHeaders {
  // `||` also passes over an empty string, so a blank email in the store falls through to the next
  // source.
  const email =
    useAuthBoundStore.getState().auth.user?.email ||
    defaultKVStore.getString(K_STORAGE_USER_EMAIL) ||
    getEmailCredential();
  // An empty token spreads to nothing, so a guest's request has no `authorization` header at all.
  return {
    ...connectionHeaders(getUserAgent(email)),
    'x-datadog-sampled': 1,
    'x-dovra-app-version': getAppVersion(),
    'x-dovra-device-id': getDeviceIdWithFallback(),
    ...(token && { authorization: `Bearer ${token}` }),
    ...(!activeEnvironmentConfig.IS_PRODUCTION && { 'X-Dovra-Staging': 1 }),
  };
}
