import { FeatureFlagStatus, featureControlStore } from 'packages/navigation/featureControl';
import { FEATURE_FLAG_CHECK_EVENT, featureControlEvent } from 'packages/network/events';
import { ifTold, mapOf, type Reader } from 'packages/network/form';
import { hasNoAnswer, type QueryState } from 'packages/network/query/queryState';
import { useQuery } from 'packages/network/query/useQuery';
import type { Mutex } from 'packages/utils/Mutex';
import { useCallback, useEffect } from 'react';
import { fetchConfigBuilder, publicRequest } from '../fetchConfigBuilder';
import { useProStore } from '../stores/useProStore';
import { useFetch } from '../useFetch';
import { statusLock } from './statusLock';

const POLL_MS = 120_000;
const FIRST_RETRY_MS = 2000;

/** What stands some other way than the app knows is not open. */
const status: Reader<FeatureFlagStatus> = (value) =>
  Object.values(FeatureFlagStatus).find((known) => known === value) ??
  (typeof value === 'string' ? FeatureFlagStatus.OFF : undefined);
const statuses = mapOf(status);
/** What is left out stays as it was. */
const answer = {
  status,
  features: ifTold(statuses),
  tokens: ifTold(mapOf(statuses)),
  networks: ifTold(mapOf(mapOf(statuses))),
};

/** Nobody has asked for it, so a failure shows nothing: it would tell a retail customer that there is no internet. */
const background = { isTrackErrorEnabled: true, showSnackbarOnError: false, silent: true };

const fetchPublicStatus = () =>
  publicRequest({ method: 'get', url: '/v1/public/exchange-status', answer, ...background });
const fetchOwnStatus = () => ({
  ...fetchConfigBuilder({ method: 'post', url: '/v1/fe-api/exchange-status', params: {}, answer }),
  ...background,
});

/** What the exchange offers: to this customer, once logged in to Pro, and otherwise to everybody. */
export function useQueryExchangeStatus(mutex: Mutex, { enabled }: { enabled: boolean }) {
  const isLoggedInPro = useProStore((state) => state.auth.isLoggedInPro);
  const request = useFetch(isLoggedInPro ? fetchOwnStatus : fetchPublicStatus);
  return useQuery({
    queryKey: [isLoggedInPro ? 'pro_private_exchange_status' : 'pro_public_exchange_status'],
    queryFn: async () => (await mutex.runExclusive(request)).data.data,
    enabled,
    // Until there is an answer, it waits twice as long after each failure.
    refetchInterval: ({ state }) =>
      state.data ? POLL_MS : Math.min(FIRST_RETRY_MS * 2 ** state.errorUpdateCount, POLL_MS),
  });
}

/** Keeps what the app knows of the Pro exchange up to date; `check` asks at once, also while nothing polls. */
export function useCheckFeatureControl(enabled = true) {
  const query = useQueryExchangeStatus(statusLock, { enabled });
  const { data, refetch } = query;
  const hasFailed = hasNoAnswer(query);
  useEffect(() => {
    if (data) featureControlStore.getState().setExchangeStatus(data);
  }, [data]);
  useEffect(() => featureControlStore.setState({ hasFailed }), [hasFailed]);
  return { check: useCallback(() => void refetch(), [refetch]), mutex: statusLock };
}

/** Asks anew, and waits for the answer. */
async function recheck(): Promise<void> {
  featureControlEvent.next({ name: FEATURE_FLAG_CHECK_EVENT });
  await statusLock.waitForUnlock();
}

/** What the exchange as a whole does, as a query tells it: unknown, failed, or known. */
export function useExchangeStatus(): QueryState<FeatureFlagStatus> {
  const { status, hasFailed } = featureControlStore();
  return { data: status, isError: hasFailed, refetch: recheck };
}
