import { getTransactions } from 'modules/records/public';
import { useAuth } from 'packages/auth/useAuth';
import { RetailQueryKeys, request, useFetch, useQuery } from 'packages/network';
import { amount, text } from 'packages/network/form';
import { toDeviceTime } from '../eWallet/toDeviceTime';

/** `qr_string` is what the code says to the payer's app. */
const userQris = { qr_string: text, amount, expired_at: text };

const createQrisDeposit = (amount: string) =>
  request({
    method: 'POST',
    url: '/v3/qris/deposit',
    data: { payload: { amount } },
    answer: { data: { user_qris: userQris } },
  });

const getDeposits = () => getTransactions({ txType: 'deposit', currency: 'IDR' });

export type QrisDeposit = NonNullable<ReturnType<typeof useQueryQrisDeposit>['data']>;

/**
 * A code by which any bank or e-wallet pays this amount. Each run brings a new one, and the ones before stay payable: so
 * nothing but a press runs it again.
 */
export function useQueryQrisDeposit({ amount, enabled = true }: { amount: string; enabled?: boolean }) {
  const { isLoggedIn } = useAuth();
  const create = useFetch(createQrisDeposit);
  const look = useFetch(getDeposits);
  return useQuery({
    queryKey: [RetailQueryKeys.TOP_UP_QUERY_QRIS_QUERY_KEY, { amount }],
    queryFn: async () => {
      const deposits = await look().catch(() => undefined);
      const { data, headers } = await create(amount);
      const { user_qris } = data.data;
      return {
        ...user_qris,
        /** The end of its time, by the clock of this device. */
        until: toDeviceTime(user_qris.expired_at, headers.date),
        /** Deposits that can't be this one. */
        before: deposits?.data.payload.map(({ transaction_id }) => transaction_id),
      };
    },
    enabled: isLoggedIn && enabled,
    staleTime: Number.POSITIVE_INFINITY,
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
  });
}
