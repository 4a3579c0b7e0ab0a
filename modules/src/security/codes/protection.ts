import type { FetchConfig } from 'packages/network';

// The code screens add the codes and send these.
export const enableGoogleAuthFetchParams: FetchConfig = { method: 'PUT', url: '/v3/user/mfa/authenticator/enable' };
export const disableGoogleAuthFetchParams: FetchConfig = { method: 'PUT', url: '/v3/user/mfa/authenticator/disable' };
export const enableMFAFetchParams: FetchConfig = { method: 'PUT', url: '/v3/user/mfa/enable' };
export const disableMFAFetchParams: FetchConfig = { method: 'PUT', url: '/v3/user/mfa/disable' };
