import { useAuth } from 'packages/auth';
import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';

export type Reverification = {
  status: 'up_to_date' | 'need_update' | 'waiting_approval' | 'rejected';
  rejectReason?: string;
};

const fetchNeedUpdate = (): FetchConfig<{ payload?: Reverification }> => ({
  method: 'GET',
  url: '/v2/kyc/need-update',
  showSnackbarOnError: false,
});

/** Whether the exchange wants the customer to verify their identity anew. */
export function useQueryNeedUpdateKYC() {
  const { isLoggedIn } = useAuth();
  const request = useFetch(fetchNeedUpdate);
  return useQuery({
    queryKey: [RetailQueryKeys.KYC_NEED_UPDATE_QUERY_KEY],
    queryFn: async () => (await request()).data.payload ?? null,
    enabled: isLoggedIn,
    staleTime: 0,
  });
}
