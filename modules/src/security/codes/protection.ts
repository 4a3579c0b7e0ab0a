import type { FetchConfig } from 'packages/network';

// The code screens add the codes and send these. `useProtectionChange` looks for the outcome when no answer comes.
const change = (what: string): FetchConfig => ({ method: 'PUT', url: `/v3/user/mfa/${what}`, isLookedUp: true });

export const enableGoogleAuthFetchParams = change('authenticator/enable');
export const disableGoogleAuthFetchParams = change('authenticator/disable');
export const enableMFAFetchParams = change('enable');
export const disableMFAFetchParams = change('disable');
