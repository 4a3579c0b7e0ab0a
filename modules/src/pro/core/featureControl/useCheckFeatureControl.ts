import { type ExchangeStatus, featureControlStore } from 'packages/navigation/featureControl';
import { useQuery } from 'packages/network/query/useQuery';
import { Mutex } from 'packages/utils/Mutex';
import { useCallback, useEffect } from 'react';
import { fetchConfigBuilder } from '../fetchConfigBuilder';
import { useProStore } from '../stores/useProStore';
import type { ProFetchParams } from '../types';
import { useFetch } from '../useFetch';

const POLL_MS = 120_000;

type Status = Partial<ExchangeStatus>;

/** Nobody has asked for it, so a failure shows nothing: it would tell a retail customer that there is no internet. */
const background = { isTrackErrorEnabled: true, showSnackbarOnError: false, silent: true };

const fetchPublicStatus = (): ProFetchParams<Status> => ({
  method: 'get',
  url: '/v1/public/exchange-status',
  ...background,
});
const fetchOwnStatus = (): ProFetchParams<Status> => ({
  ...fetchConfigBuilder<Status>({ method: 'post', url: '/v1/fe-api/exchange-status', params: {} }),
  ...background,
});

/** What the exchange offers: to this customer, once logged in to Pro, and otherwise to everybody. */
export function useQueryExchangeStatus(mutex: Mutex, { enabled }: { enabled: boolean }) {
  const isLoggedInPro = useProStore((state) => state.auth.isLoggedInPro);
  const request = useFetch(isLoggedInPro ? fetchOwnStatus : fetchPublicStatus);
  return useQuery({
    queryKey: [isLoggedInPro ? 'pro_private_exchange_status' : 'pro_public_exchange_status'],
    queryFn: async () => {
      const { data } = await mutex.runExclusive(request);
      if (!data.data) throw new Error('Response data is undefined');
      return data.data;
    },
    enabled,
    refetchInterval: POLL_MS,
  });
}

/** Whoever decides by the status waits here until a running check has ended. */
const statusLock = new Mutex();

/** Keeps what the app knows of the Pro exchange up to date; `check` asks at once, also while nothing polls. */
export function useCheckFeatureControl(enabled = true) {
  const { data, refetch } = useQueryExchangeStatus(statusLock, { enabled });
  useEffect(() => {
    if (data) featureControlStore.getState().setExchangeStatus(data);
  }, [data]);
  return { check: useCallback(() => void refetch(), [refetch]), mutex: statusLock };
}
