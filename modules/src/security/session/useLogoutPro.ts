import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { fetchConfigBuilder, useFetch, useProStore } from 'modules/pro/core/requests/public';
import { useCallback } from 'react';

const logoutRequest = () => fetchConfigBuilder({ method: 'post', url: '/v1/fe-api/logout', params: {} });

/**
 * Ends a Pro sign-in at the exchange. The request is on its way when it gets here: the cache would begin it a moment too
 * late, when the keys are gone and the answer would count as the next customer's.
 */
export const useMutateLogoutPro = (options?: UseMutationOptions<unknown, Error, Promise<unknown>>) =>
  useMutation({ mutationFn: (request: Promise<unknown>) => request, networkMode: 'always', ...options });

/** Ends the Pro sign-in at the exchange. Nobody waits for its answer: it may be long in coming. */
export function useLogoutPro(): () => void {
  const request = useFetch(logoutRequest);
  const { mutate } = useMutateLogoutPro();
  return useCallback(() => {
    if (useProStore.getState().auth.isLoggedInPro) mutate(request());
  }, [mutate, request]);
}
