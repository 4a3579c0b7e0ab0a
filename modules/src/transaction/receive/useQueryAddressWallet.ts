import { useApproved } from 'packages/account/useVerified';
import { RetailQueryKeys, request, useFetch, useQuery } from 'packages/network';
import { amount, type Formed, maybe, text } from 'packages/network/form';

const depositAddress = {
  address: text,
  memo: maybe(text),
  contract_address: maybe(text),
  min_confirmation: maybe(text),
  /** What the rupiah's token costs to bring in. */
  idrt_fee_percentage: maybe(amount),
};
export type KnownAddress = Formed<typeof depositAddress>;

const getDepositAddress = (currency: string) =>
  request({ url: `/v3/wallet/address/${encodeURIComponent(currency)}`, answer: { data: depositAddress } });

/** Where the customer receives a token, by its symbol; null for whoever has to verify their identity first. */
export function useQueryAddressWallet({ currency }: { currency: string }) {
  const fetch = useFetch(getDepositAddress);
  const { isVerified, state } = useApproved(null);
  const query = useQuery({
    queryKey: [RetailQueryKeys.RECEIVE_ADDRESS_QUERY_KEY, { currency }],
    queryFn: async () => {
      const { data } = (await fetch(currency)).data;
      if (!data.address) throw new Error('No deposit address');
      return data;
    },
    enabled: isVerified,
  });
  return isVerified ? query : state;
}
