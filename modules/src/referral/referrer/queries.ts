import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useAuth } from 'packages/auth';
import { type FetchConfig, lookUpIfLost, request, useFetch, useQuery } from 'packages/network';
import { maybe, text } from 'packages/network/form';

const K_REFERRAL_REFERRER_V2_QUERY_KEY = 'referral-V2_referrer';

const fetchReferrer = () =>
  request({
    method: 'GET',
    url: '/v2/referral-v2/referrer',
    showSnackbarOnError: false,
    answer: { payload: maybe({ referrer_code: maybe(text) }) },
  });

const saveReferrer = (data: { referrer_code: string }): FetchConfig => ({
  method: 'POST',
  url: '/v2/referral-v2/referrer',
  data,
  isLookedUp: true,
});

/** The code of whoever invited this customer, when one was entered. */
export function useQueryReferralV2Referrer() {
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [K_REFERRAL_REFERRER_V2_QUERY_KEY],
    queryFn: useFetch(fetchReferrer),
    enabled: isLoggedIn,
  });
}

/** Names the friend who invited this customer. */
export function useMutateReferrerV2() {
  const queryClient = useQueryClient();
  const save = useFetch(saveReferrer);
  const look = useFetch(fetchReferrer);
  return useMutation({
    // Kept all the same, it would be refused the next time: it is said once.
    mutationFn: ({ referrer_code }: { referrer_code: string }) =>
      lookUpIfLost(
        save({ referrer_code }).then(() => true),
        async () => (await look()).data.payload?.referrer_code === referrer_code || undefined,
      ),
    onSuccess: () => void queryClient.invalidateQueries({ queryKey: [K_REFERRAL_REFERRER_V2_QUERY_KEY] }),
  });
}
