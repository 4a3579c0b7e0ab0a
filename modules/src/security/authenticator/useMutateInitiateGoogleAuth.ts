import { useMutation } from '@tanstack/react-query';
import { request, useFetch } from 'packages/network';
import { text } from 'packages/network/form';

const initiateGoogleAuth = () =>
  request({ method: 'POST', url: '/v3/user/mfa/authenticator', answer: { data: { secret_key: text } } });

/** Asks the exchange for a new authenticator key. The one before it is void. */
export const useMutateInitiateGoogleAuth = () => useMutation({ mutationFn: useFetch(initiateGoogleAuth) });
