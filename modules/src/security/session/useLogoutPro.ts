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

type Signed = ReturnType<typeof fetchConfigBuilder>;

const KEYS = [
  K_STORAGE_PERPS_DEMO_COMPLETED,
  K_STORAGE_PERPS_FIRST_TRADE_KEY,
  K_STORAGE_FIRST_TRADE_KEY,
  K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN,
];

const asBuilt = (request: Signed) => request;

/** Ends a Pro sign-in at the exchange. The request is signed by its caller, while the keys are still there. */
export const useMutateLogoutPro = (options?: UseMutationOptions<unknown, Error, Signed>) =>
  useMutation({ mutationFn: useFetch(asBuilt), networkMode: 'always', ...options });

/**
 * Ends the Pro sign-in here at once, whether or not the exchange hears of it: its answer may be long in coming, and by
 * then the keys may be the next customer's.
 */
export function useLogoutPro(): () => void {
  const { mutate } = useMutateLogoutPro();
  return useCallback(() => {
    if (useProStore.getState().auth.isLoggedInPro) {
      mutate(fetchConfigBuilder({ method: 'post', url: '/v1/fe-api/logout', params: {} }));
    }
    for (const key of KEYS) defaultKVStore.delete(key);
    forgetPro();
  }, [mutate]);
}
