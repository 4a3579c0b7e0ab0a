import { useApproved } from 'packages/account/useVerified';
import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';

export type DepositAddress = {
  address: string;
  /** On networks where customers share one address, this is what makes the money theirs. */
  memo?: string;
  contract_address?: string;
  min_confirmation?: string | number;
  /** What the rupiah's token costs to bring in. */
  idrt_fee_percentage?: string;
};

const getDepositAddress = (currency: string): FetchConfig<{ data?: DepositAddress }> => ({
  url: `/v3/wallet/address/${encodeURIComponent(currency)}`,
});

/** Where the customer receives a token, by its symbol; null for whoever has to verify their identity first. */
export function useQueryAddressWallet({ currency }: { currency: string }) {
  const fetch = useFetch(getDepositAddress);
  const { isVerified, state } = useApproved(null);
  const query = useQuery({
    queryKey: [RetailQueryKeys.RECEIVE_ADDRESS_QUERY_KEY, { currency }],
    queryFn: async () => {
      const { data } = (await fetch(currency)).data;
      if (!data?.address) throw new Error('No deposit address');
      return data;
    },
    enabled: isVerified,
  });
  return isVerified ? query : state;
}
