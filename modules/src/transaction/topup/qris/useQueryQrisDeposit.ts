import { useAuth } from 'packages/auth/useAuth';
import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';

export type QrisDeposit = {
  /** What the code says to the payer's app. */
  qr_string: string;
  amount: string | number;
  expired_at: string;
};

const createQrisDeposit = (amount: string): FetchConfig<{ data: { user_qris?: QrisDeposit } }> => ({
  method: 'POST',
  url: '/v3/qris/deposit',
  data: { payload: { amount } },
});

/** A code by which any bank or e-wallet pays this amount. Each run brings a new one; the ones before stay payable. */
export function useQueryQrisDeposit({ amount, enabled = true }: { amount: string; enabled?: boolean }) {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(createQrisDeposit);
  return useQuery({
    queryKey: [RetailQueryKeys.TOP_UP_QUERY_QRIS_QUERY_KEY, { amount }],
    queryFn: async () => {
      const { user_qris } = (await fetch(amount)).data.data;
      if (!user_qris?.qr_string) throw new Error('No QRIS code');
      return user_qris;
    },
    enabled: isLoggedIn && enabled,
  });
}
