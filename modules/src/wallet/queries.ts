import { useAuth } from 'packages/auth/useAuth';
import { useKYC } from 'packages/auth/useKYC';
import { RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { defaultKVStore } from 'packages/storage';
import { getBalances, getSupportedCurrencies } from './api';

const { WALLET_BALANCE_QUERY_KEY, WALLET_OBFUSCATED_QUERY_KEY, WALLET_SUPPORTED_CURRENCIES_QUERY_KEY } =
  RetailQueryKeys;

type OfCurrency = { currencyGroup: string };

/** A currency by its code; nothing while the list is on its way. */
export function useQueryWallet({ currencyGroup, isAllowUpcoming = false }: OfCurrency & { isAllowUpcoming?: boolean }) {
  const fetch = useFetch(getSupportedCurrencies);
  const { data } = useQuery({
    queryKey: [WALLET_SUPPORTED_CURRENCIES_QUERY_KEY, isAllowUpcoming],
    queryFn: () => fetch(isAllowUpcoming),
  });
  return data?.data.payload.find((currency) => currency.currencyGroup === currencyGroup);
}

/** The customer's balance in one currency, as `data.data.payload`; a currency without balance has none. */
export function useQueryBalanceWallet({ currencyGroup }: OfCurrency) {
  const fetch = useFetch(getBalances);
  const { isLoggedIn } = useAuth();
  const { status } = useKYC();
  return useQuery({
    queryKey: [WALLET_BALANCE_QUERY_KEY],
    queryFn: () => fetch(),
    enabled: isLoggedIn && status === 'approved',
    select: (answer) => ({
      ...answer,
      data: { payload: answer.data.data.wallet_balances?.find(({ currency }) => currency === currencyGroup) },
    }),
  });
}

/** Whether the customer hides balances. Every new reader looks into the store, where any screen may have changed it. */
export function useQueryBalanceObfuscated() {
  return useQuery({
    queryKey: [WALLET_OBFUSCATED_QUERY_KEY],
    queryFn: () => defaultKVStore.getString('balance_obfuscated') === 'true',
    gcTime: 0,
    staleTime: 0,
  });
}
