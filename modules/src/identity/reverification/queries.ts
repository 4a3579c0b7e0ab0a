import { useAuth } from 'packages/auth';
import { K_STORAGE_HAS_SEEN_REVERIFY_KYC } from 'packages/config/constants';
import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { defaultKVStore } from 'packages/storage';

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

/** True when there is nothing to verify anew, or the customer has been told. */
export function useQueryHasSeenKYCReverification() {
  const { isLoggedIn } = useAuth();
  const { data, isError } = useQueryNeedUpdateKYC();
  return useQuery({
    queryKey: [K_STORAGE_HAS_SEEN_REVERIFY_KYC, data?.status],
    queryFn: () =>
      data?.status !== 'need_update' || (defaultKVStore.getBoolean(K_STORAGE_HAS_SEEN_REVERIFY_KYC) ?? false),
    // Other prompts wait for this one, but not for an answer that does not come.
    enabled: !isLoggedIn || data !== undefined || isError,
    staleTime: 0,
  });
}
