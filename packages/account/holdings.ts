import { useAuth } from 'packages/auth';
import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { readDecimalText } from 'packages/utils/readAmount';

/** What the customer holds of a currency, in whole units. */
export type WalletBalanceValue = { currencyGroup: string; amount: string };

const getBalanceValues = (): FetchConfig<{ payload: WalletBalanceValue[] }> => ({
  url: '/v2/wallet/values',
  showSnackbarOnError: false,
  isTrackErrorEnabled: true,
});

export const isAnythingHeld = (holdings: WalletBalanceValue[]) =>
  holdings.some(({ amount }) => readDecimalText(amount)?.isZero() === false);

/** What the customer has of each currency, zeros included. The exchange tells everybody, whatever their identity. */
export function useHoldings<Selected>(select: (holdings: WalletBalanceValue[]) => Selected, enabled = true) {
  const { isLoggedIn } = useAuth();
  return useQuery({ ...useHoldingsRequest(), enabled: isLoggedIn && enabled, select });
}

export function useHoldingsRequest() {
  const fetch = useFetch(getBalanceValues);
  const { isLoggedIn } = useAuth();
  return {
    queryKey: [RetailQueryKeys.WALLET_BALANCE_VALUES_QUERY_KEY, isLoggedIn],
    queryFn: async () => {
      const { payload } = (await fetch()).data;
      if (!Array.isArray(payload)) throw new Error('No list of holdings');
      return payload;
    },
  };
}
