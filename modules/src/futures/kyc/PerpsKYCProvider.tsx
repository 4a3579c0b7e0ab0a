/*
 * Fetches the futures verification of an approved customer and shares it through
 * `PerpsKYCContext`, along with the state of the query and `ask`. While the record is waiting, it
 * is fetched again and again.
 */
import { useApproved } from 'packages/account/useVerified';
import { useAuth } from 'packages/auth';
import i18n from 'packages/i18n';
import { useAsk, useFetch, useQuery } from 'packages/network';
import { type ReactNode, useMemo } from 'react';
import { fetchPerpsKYC, K_PERPS_KYC_DETAIL_QUERY_KEY } from './api';
import type { PerpsKYCRecord } from './record';
import { PerpsKYCContext } from './usePerpsKYC';

const POLL_MS = 10_000;

/**
 * A rejected record counts as waiting too, so a later change of its status is noticed.
 */
const isWaiting = (record: PerpsKYCRecord | undefined) =>
  record?.kyc_futures?.status === 'pending' || record?.kyc_futures?.status === 'rejected';

/** How far a verified customer has come with the verification for futures. */
export function PerpsKYCProvider({ children }: { children: ReactNode }) {
  const { user } = useAuth();
  const { isVerified, state } = useApproved(null);
  const fetch = useFetch(fetchPerpsKYC);
  // The user's id is in the key, so one customer never gets another's cached record.
  const query = useQuery({
    queryKey: [K_PERPS_KYC_DETAIL_QUERY_KEY, user?.user_id],
    queryFn: async () => (await fetch()).data.data,
    enabled: isVerified,
    refetchInterval: ({ state }) => (isWaiting(state.data) ? POLL_MS : false),
    refetchOnWindowFocus: ({ state }) => isWaiting(state.data),
  });
  const { data, isError, errorUpdateCount, refetch } = query;
  const ask = useAsk(query, () => i18n.t('futures.kyc.unknown.snackbar'));
  // Undefined means not known yet, null that the record has no futures part. Customers who aren't
  // approved get what `useApproved` says.
  const perpsData = isVerified ? data && (data.kyc_futures ?? null) : state.data;
  const value = useMemo(
    () => ({ perpsData, record: { data, isError, errorUpdateCount, refetch }, ask }),
    [perpsData, data, isError, errorUpdateCount, refetch, ask],
  );
  return <PerpsKYCContext value={value}>{children}</PerpsKYCContext>;
}
