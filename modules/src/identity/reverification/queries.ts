import { useAuth } from 'packages/auth';
import { RetailQueryKeys, request, useFetch, useQuery } from 'packages/network';
import { type Formed, maybe, oneOf, text } from 'packages/network/form';

const reverification = {
  status: oneOf('up_to_date', 'need_update', 'waiting_approval', 'rejected'),
  rejectReason: maybe(text),
};
export type Reverification = Formed<typeof reverification>;

const fetchNeedUpdate = () =>
  request({
    method: 'GET',
    url: '/v2/kyc/need-update',
    showSnackbarOnError: false,
    answer: { payload: maybe(reverification) },
  });

const POLL_MS = 10_000;

/** Whether the exchange wants the customer to verify their identity anew. */
export function useQueryNeedUpdateKYC() {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(fetchNeedUpdate);
  return useQuery({
    queryKey: [RetailQueryKeys.KYC_NEED_UPDATE_QUERY_KEY],
    queryFn: async () => (await fetch()).data.payload ?? null,
    enabled: isLoggedIn,
    staleTime: 0,
    // Somebody is looking at the customer's papers, and will decide.
    refetchInterval: ({ state }) => state.data?.status === 'waiting_approval' && POLL_MS,
  });
}
