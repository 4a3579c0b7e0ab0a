import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { K_STORAGE_PERPS_DEMO_COMPLETED } from 'modules/futures/public';
import {
  fetchConfigBuilder,
  K_STORAGE_FIRST_TRADE_KEY,
  K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN,
  K_STORAGE_PERPS_FIRST_TRADE_KEY,
  useFetch,
  useProStore,
} from 'modules/pro/core/public';
import { defaultKVStore } from 'packages/storage';
import { useCallback } from 'react';
import { forgetPro } from './forgetPro';

const KEYS = [
  K_STORAGE_PERPS_DEMO_COMPLETED,
  K_STORAGE_PERPS_FIRST_TRADE_KEY,
  K_STORAGE_FIRST_TRADE_KEY,
  K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN,
];

const logoutRequest = () => fetchConfigBuilder({ method: 'post', url: '/v1/fe-api/logout', params: {} });

/**
 * Ends a Pro sign-in at the exchange. The request is on its way when it gets here: the cache would begin it a moment too
 * late, when the keys are gone and the answer would count as the next customer's.
 */
export const useMutateLogoutPro = (options?: UseMutationOptions<unknown, Error, Promise<unknown>>) =>
  useMutation({ mutationFn: (request: Promise<unknown>) => request, networkMode: 'always', ...options });

/**
 * Ends the Pro sign-in here at once, whether or not the exchange hears of it: its answer may be long in coming, and by
 * then the keys may be the next customer's.
 */
export function useLogoutPro(): () => void {
  const request = useFetch(logoutRequest);
  const { mutate } = useMutateLogoutPro();
  return useCallback(() => {
    if (useProStore.getState().auth.isLoggedInPro) mutate(request());
    for (const key of KEYS) defaultKVStore.delete(key);
    forgetPro();
  }, [mutate, request]);
}
