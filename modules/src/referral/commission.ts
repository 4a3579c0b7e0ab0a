import { useAuth } from 'packages/auth';
import { type FetchConfig, useFetch, useQuery } from 'packages/network';

const K_REFERRAL_V2_CLAIM_QUERY_KEY = 'referral-v2_claim';

const fetchBalance = (): FetchConfig<{ payload: { balance: string } }> => ({
  url: '/v2/referral-v2/balance',
  showSnackbarOnError: false,
});

/** Commission in rupiah that the customer can claim. */
export function useQueryReferralV2Balance() {
  const fetch = useFetch(fetchBalance);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [K_REFERRAL_V2_CLAIM_QUERY_KEY],
    queryFn: async () => (await fetch()).data.payload.balance,
    enabled: isLoggedIn,
  });
}
