import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useAuth } from 'packages/auth';
import {
  type ApiError,
  explain,
  type FetchConfig,
  isAnswerLost,
  RetailQueryKeys,
  tellFailure,
  useFetch,
  useQuery,
} from 'packages/network';
import { K_EWALLET_TYPE_BCA } from '../channels/channels';
import { forgetWindow } from './paymentWindow';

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
  isLookedUp: true,
});

const cancelCharge = (channel: string): FetchConfig => ({
  method: 'PATCH',
  url: '/v3/fund/deposit/cancel',
  data: { payload: { channel } },
  isLookedUp: true,
});

/** Asks for the deposit that BCA waits for; null once the exchange has said that there is none. */
function useAskForCharge() {
  const fetch = useFetch(getCharge);
  return async (): Promise<BCACharge | null> => {
    try {
      const { data } = (await fetch()).data;
      if (!Number.isSafeInteger(data?.amount)) throw new Error('No amount to transfer');
      return data;
    } catch (error) {
      // Only a refusal ends a deposit: a lost connection does not.
      if (!(error as ApiError).response || isAnswerLost(error)) throw error;
      forgetWindow();
      return null;
    }
  };
}

export function useQueryDetailDepositBca() {
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [TOP_UP_DETAIL_DEPOSIT_BCA_QUERY_KEY],
    queryFn: useAskForCharge(),
    enabled: isLoggedIn,
    staleTime: 0,
    gcTime: 0,
  });
}

/** Begins or ends a deposit. Where the answer is lost, the exchange is asked whether there is one. */
function useMutateCharge<Input>(request: (input: Input) => FetchConfig, isDone: (charge: BCACharge | null) => boolean) {
  const client = useQueryClient();
  const send = useFetch(request);
  const ask = useAskForCharge();
  return useMutation({
    mutationFn: async (input: Input) => {
      try {
        await send(input);
      } catch (error) {
        if (!isAnswerLost(error)) throw error;
        const charge = await ask().catch(() => undefined);
        if (charge !== undefined && isDone(charge)) return;
        tellFailure(error, explain(error) ?? '');
        throw error;
      }
    },
    onSettled: () =>
      Promise.all(
        [TOP_UP_DETAIL_DEPOSIT_BCA_QUERY_KEY, TOP_UP_BANKS_QUERY_KEY].map((key) =>
          client.invalidateQueries({ queryKey: [key] }),
        ),
      ),
  });
}

export const useMutateDepositBCA = () => useMutateCharge(createCharge, (charge) => charge !== null);
export const useMutateCancelDepositBCA = () => useMutateCharge(cancelCharge, (charge) => charge === null);
