import { useApproved } from 'packages/account/useVerified';
import { useAuth } from 'packages/auth';
import { request, useFetch, useQuery } from 'packages/network';
import { maybe, oneOf } from 'packages/network/form';
import { type ReactNode, useMemo } from 'react';
import { PerpsKYCContext, type PerpsKYCData } from './usePerpsKYC';

const POLL_MS = 10_000;

const record = { status: maybe(oneOf('approved', 'drafted', 'pending', 'rejected', '')) };

const fetchDetail = () =>
  request({
    method: 'GET',
    url: '/v3/user/kyc-futures/detail',
    showSnackbarOnError: false,
    answer: { data: { kyc_futures: maybe(record) } },
  });

const isWaiting = (record: PerpsKYCData | null | undefined) =>
  record?.status === 'pending' || record?.status === 'rejected';

/** How far a verified customer has come with the verification for futures. */
export function PerpsKYCProvider({ children }: { children: ReactNode }) {
  const { user } = useAuth();
  const { isVerified, state } = useApproved(null);
  const fetch = useFetch(fetchDetail);
  const { data } = useQuery({
    queryKey: ['user_perps_kyc_detail', user?.user_id],
    queryFn: async () => (await fetch()).data.data.kyc_futures ?? null,
    enabled: isVerified,
    refetchInterval: ({ state }) => (isWaiting(state.data) ? POLL_MS : false),
    refetchOnWindowFocus: ({ state }) => isWaiting(state.data),
  });
  const perpsData = isVerified ? data : state.data;
  return <PerpsKYCContext value={useMemo(() => ({ perpsData }), [perpsData])}>{children}</PerpsKYCContext>;
}
