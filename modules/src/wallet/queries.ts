import { useAuth } from 'packages/auth/useAuth';
import { useKYC } from 'packages/auth/useKYC';
import { type Answer, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { defaultKVStore } from 'packages/storage';
import { bn } from 'packages/utils/bn';
import { getBalances, getSupportedCurrencies, type WalletBalance } from './api';

const { WALLET_BALANCE_QUERY_KEY, WALLET_OBFUSCATED_QUERY_KEY, WALLET_SUPPORTED_CURRENCIES_QUERY_KEY } =
  RetailQueryKeys;

type OfCurrency = { currencyGroup: string };
type Balances = Answer<{ data: { wallet_balances?: WalletBalance[] } }>;

/** A currency by its code; nothing while the list is on its way. */
export function useQueryWallet({ currencyGroup, isAllowUpcoming = false }: OfCurrency & { isAllowUpcoming?: boolean }) {
  const fetch = useFetch(getSupportedCurrencies);
  const { data } = useQuery({
    queryKey: [WALLET_SUPPORTED_CURRENCIES_QUERY_KEY, isAllowUpcoming],
    queryFn: () => fetch(isAllowUpcoming),
  });
  return data?.data.payload.find((currency) => currency.currencyGroup === currencyGroup);
}

/** All that the customer holds. Only customers whose identity is approved can hold anything. */
function useQueryBalances<Selected>(select: (answer: Balances) => Selected) {
  const fetch = useFetch(getBalances);
  const { isLoggedIn } = useAuth();
  const { status } = useKYC();
  return useQuery({
    queryKey: [WALLET_BALANCE_QUERY_KEY],
    queryFn: () => fetch(),
    enabled: isLoggedIn && status === 'approved',
    select,
  });
}

/** The customer's balance in one currency, as `data.data.payload`; a currency without balance has none. */
export const useQueryBalanceWallet = ({ currencyGroup }: OfCurrency) =>
  useQueryBalances((answer) => ({
    ...answer,
    data: { payload: answer.data.data.wallet_balances?.find(({ currency }) => currency === currencyGroup) },
  }));

const inRupiah = ({ currency, summarized_balance, exchange_rate }: WalletBalance) => {
  const value = bn(summarized_balance ?? 0).times(currency === 'IDR' ? 1 : (exchange_rate ?? 0));
  return value.isNaN() ? bn(0) : value;
};

const totalOf = (answer: Balances) =>
  (answer.data.data.wallet_balances ?? []).reduce((sum, balance) => sum.plus(inRupiah(balance)), bn(0)).dp(0);

/** What all of it is worth in whole rupiah; 0 as long as nothing is known. */
export function useQueryUserBalanceTotal() {
  const { data: totalBalance = bn(0), ...query } = useQueryBalances(totalOf);
  return { ...query, totalBalance };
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
