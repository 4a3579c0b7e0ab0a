import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { K_STORAGE_PERPS_DEMO_COMPLETED } from 'modules/futures/public';
import {
  fetchConfigBuilder,
  K_STORAGE_FIRST_TRADE_KEY,
  K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN,
  K_STORAGE_PERPS_FIRST_TRADE_KEY,
  useFetch,
  usePerpsStore,
  useProStore,
} from 'modules/pro/core/public';
import { defaultKVStore } from 'packages/storage';
import { useCallback } from 'react';

type Signed = ReturnType<typeof fetchConfigBuilder>;

const KEYS = [
  K_STORAGE_PERPS_DEMO_COMPLETED,
  K_STORAGE_PERPS_FIRST_TRADE_KEY,
  K_STORAGE_FIRST_TRADE_KEY,
  K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN,
];
/** What the streams still had on the way has arrived by then. */
const STREAMS_END_MS = 1000;

const asBuilt = (request: Signed) => request;

/** Ends a Pro sign-in at the exchange. The request is signed by its caller, while the keys are still there. */
export const useMutateLogoutPro = (options?: UseMutationOptions<unknown, Error, Signed>) =>
  useMutation({ mutationFn: useFetch(asBuilt), networkMode: 'always', ...options });

function forgetKeys(): void {
  const { auth } = useProStore.getState();
  auth.setSpotWsAuthorization(false);
  auth.setCredentials(null);
  const { auth: perpsAuth } = usePerpsStore.getState();
  perpsAuth.setPerpsWsAuthorization(false);
  perpsAuth.setPerpsAuth({ keyId: null, privateKey: null });
  perpsAuth.setPrivateId(null);
}

function forgetHoldings(): void {
  const pro = useProStore.getState();
  pro.assets.setAssets(null);
  pro.openOrders.setOrders([]);
  const perps = usePerpsStore.getState();
  perps.openOrders.setOpenOrders([]);
  perps.openPositions.setOpenPositions([]);
  perps.wallet.setPerpsWallet([]);
}

/**
 * Forgets the Pro and futures sign-in at once, whether or not the exchange hears of it: its answer may be long in coming,
 * and by then the keys may be the next customer's.
 */
export function useLogoutPro(): () => void {
  const { mutate } = useMutateLogoutPro();
  return useCallback(() => {
    if (useProStore.getState().auth.isLoggedInPro) {
      mutate(fetchConfigBuilder({ method: 'post', url: '/v1/fe-api/logout', params: {} }));
    }
    for (const key of KEYS) defaultKVStore.delete(key);
    forgetKeys();
    forgetHoldings();
    setTimeout(() => {
      if (!useProStore.getState().auth.isLoggedInPro) forgetHoldings();
    }, STREAMS_END_MS);
  }, [mutate]);
}
