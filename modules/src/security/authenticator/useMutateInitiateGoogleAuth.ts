import { useMutation } from '@tanstack/react-query';
import { type FetchConfig, useFetch } from 'packages/network';

const initiateGoogleAuth = (): FetchConfig<{ data?: { secret_key?: string } }> => ({
  method: 'POST',
  url: '/v3/user/mfa/authenticator',
});

/** Asks the exchange for a new authenticator key. The one before it is void. */
export const useMutateInitiateGoogleAuth = () => useMutation({ mutationFn: useFetch(initiateGoogleAuth) });
