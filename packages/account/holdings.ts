import { useAuth } from 'packages/auth';
import { RetailQueryKeys, request, useFetch, useQuery } from 'packages/network';
import { amount, type Formed, text } from 'packages/network/form';
import { readDecimalText } from 'packages/utils/readAmount';

/** What the customer holds of a currency, in whole units. */
const holding = { currencyGroup: text, amount };
export type WalletBalanceValue = Formed<typeof holding>;

const getBalanceValues = () =>
  request({
    url: '/v2/wallet/values',
    showSnackbarOnError: false,
    isTrackErrorEnabled: true,
    answer: { payload: [holding] },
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
    queryFn: async () => (await fetch()).data.payload,
  };
}
