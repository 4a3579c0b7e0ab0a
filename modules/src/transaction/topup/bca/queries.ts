import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useAuth } from 'packages/auth';
import { type ApiError, type FetchConfig, isAnswerLost, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { K_EWALLET_TYPE_BCA } from '../channels/channels';

const { TOP_UP_BANKS_QUERY_KEY, TOP_UP_DETAIL_DEPOSIT_BCA_QUERY_KEY } = RetailQueryKeys;

export type BCACharge = {
  /** Whole rupiah; by the last three digits the exchange knows whose deposit it is. */
  amount: number;
  payment_interval_seconds?: number;
};

const getCharge = (): FetchConfig<{ data: BCACharge }> => ({
  url: '/v3/fund/deposit/charge?channel=bca',
  showSnackbarOnError: false,
});

const createCharge = (amount: number): FetchConfig => ({
  method: 'POST',
  url: '/v3/fund/deposit/charge',
  data: { payload: { amount, channel: K_EWALLET_TYPE_BCA } },
});

const cancelCharge = (channel: string): FetchConfig => ({
  method: 'PATCH',
  url: '/v3/fund/deposit/cancel',
  data: { payload: { channel } },
});

/** The deposit that BCA waits for; null once the exchange has said that there is none. */
export function useQueryDetailDepositBca() {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getCharge);
  return useQuery({
    queryKey: [TOP_UP_DETAIL_DEPOSIT_BCA_QUERY_KEY],
    queryFn: async (): Promise<BCACharge | null> => {
      try {
        const { data } = (await fetch()).data;
        if (!Number.isSafeInteger(data?.amount)) throw new Error('No amount to transfer');
        return data;
      } catch (error) {
        // Only a refusal ends a deposit: a lost connection does not.
        if ((error as ApiError).response && !isAnswerLost(error)) return null;
        throw error;
      }
    },
    enabled: isLoggedIn,
    staleTime: 0,
    gcTime: 0,
  });
}

/** Whatever came of it: an answer may have been lost. */
function useReadAgain() {
  const client = useQueryClient();
  return () =>
    Promise.all(
      [TOP_UP_DETAIL_DEPOSIT_BCA_QUERY_KEY, TOP_UP_BANKS_QUERY_KEY].map((key) =>
        client.invalidateQueries({ queryKey: [key] }),
      ),
    );
}

export const useMutateDepositBCA = () => {
  const readAgain = useReadAgain();
  return useMutation({ mutationFn: useFetch(createCharge), onSettled: readAgain });
};

export const useMutateCancelDepositBCA = () => {
  const readAgain = useReadAgain();
  return useMutation({ mutationFn: useFetch(cancelCharge), onSettled: readAgain });
};
