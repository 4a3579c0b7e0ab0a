import { useAuth } from 'packages/auth';
import { type FetchConfig, useFetch, useQuery } from 'packages/network';

const fetchReferrer = (): FetchConfig<{ payload?: { referrer_code?: string } }> => ({
  method: 'GET',
  url: '/v2/referral-v2/referrer',
  showSnackbarOnError: false,
});

/** The code of whoever invited this customer, when one was entered. */
export function useQueryReferralV2Referrer() {
  const { isLoggedIn, user } = useAuth();
  return useQuery({
    queryKey: ['referral_v2_referrer', user?.user_id],
    queryFn: useFetch(fetchReferrer),
    enabled: isLoggedIn,
  });
}
