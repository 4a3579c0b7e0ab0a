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
  /** Which of the customer's wallets gets what arrives there: "PRO" or "RETAIL". */
  wallet_namespace_name: maybe(text),
};
export type KnownAddress = Formed<typeof depositAddress>;

const getDepositAddress = (currency: string, isQuiet: boolean) =>
  request({
    url: `/v3/wallet/address/${encodeURIComponent(currency)}`,
    showSnackbarOnError: !isQuiet,
    answer: { data: depositAddress },
  });

/** Where the customer receives a token, by its symbol; null for whoever has to verify their identity first. */
export function useQueryAddressWallet({ currency, isQuiet = false }: { currency: string; isQuiet?: boolean }) {
  const fetch = useFetch(getDepositAddress);
  const { isVerified, state } = useApproved(null);
  const query = useQuery({
    queryKey: [RetailQueryKeys.RECEIVE_ADDRESS_QUERY_KEY, { currency }],
    queryFn: async () => {
      const { data } = (await fetch(currency, isQuiet)).data;
      if (!data.address) throw new Error('No deposit address');
      return data;
    },
    enabled: isVerified && currency !== '',
  });
  return isVerified ? query : state;
}
