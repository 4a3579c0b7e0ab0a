import { useHoldings, type WalletBalanceValue } from 'packages/account/holdings';
import { useVerified } from 'packages/account/useVerified';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import {
  atServersPace,
  followedMoney,
  hasNoAnswer,
  type Polled,
  RetailQueryKeys,
  useFetch,
  useQuery,
} from 'packages/network';
import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText, readSmallestUnits } from 'packages/utils/readAmount';
import { useCallback, useMemo } from 'react';
import type { SupportedCurrency } from '../catalogue/api';
import { useCatalogue } from '../catalogue/queries';
import { getBalances, type WalletBalance } from './api';

type Options = {
  /** Asks again at the exchange's pace while the screen is in sight. One reader that does serves all others. */
  enableRefetch?: boolean;
};

/** Everything that the customer holds; currencies without a balance are left out. */
export const useQueryBalanceBulkWallet = (options?: Options) => useBalances(asItIs, options);

const asItIs = (balances: WalletBalance[]) => balances;

/** What the customer has of one currency. */
export const useQueryBalanceWallet = ({ currencyGroup, ...options }: { currencyGroup: string } & Options) =>
  useBalances((balances) => {
    const none: WalletBalance = { currency: currencyGroup, amount: '0', summarized_balance: '0' };
    const { amount, ...balance } = balances.find(({ currency }) => currency === currencyGroup) ?? none;
    if (amount === undefined) throw new Error(`The balance in ${currencyGroup} is no number`);
    return { ...balance, amount };
  }, options);

/** What everything is worth, in whole rupiah. */
export const useQueryUserBalanceTotal = (options?: Options) => useBalances(totalOf, options);

export const totalOf = (balances: WalletBalance[]) =>
  balances.reduce((sum, balance) => sum.plus(inRupiah(balance) ?? 0), bn(0)).dp(0);

/** A coin that the exchange names no price for is worth nothing there. */
export const inRupiah = ({ currency, summarized_balance, exchange_rate = '0' }: WalletBalance): Decimal | undefined => {
  const rate = currency === 'IDR' ? bn(1) : readDecimalText(exchange_rate);
  return rate && readDecimalText(summarized_balance)?.times(rate);
};

/** Codes of the currencies that count as held: dust does not. */
export const useVisibleBalanceCurrencies = () => useBalances(heldOf);

const heldOf = (balances: WalletBalance[]) => balances.filter(isHeld).map(({ currency }) => currency);

const isHeld = (balance: WalletBalance) =>
  inRupiah(balance)?.gt(1) && readDecimalText(balance.summarized_balance)?.dp(K_MAX_DP_WALLET).gt(0);

export function useBalancesRequest() {
  const fetch = useFetch(getBalances);
  return {
    queryKey: [RetailQueryKeys.WALLET_BALANCE_QUERY_KEY],
    queryFn: followedMoney(amountsOf, async () => {
      const { wallet_balances, refresh_rate_seconds } = (await fetch()).data.data;
      const list = wallet_balances.map(({ amount, decimal_point, ...balance }) => ({
        ...balance,
        amount: readSmallestUnits(amount, decimal_point)?.toFixed(),
      }));
      return { list, refresh_rate_seconds };
    }),
  };
}

const amountsOf = ({ list }: Polled<WalletBalance>) =>
  JSON.stringify(list.map(({ currency, amount, summarized_balance }) => [currency, amount, summarized_balance]));

/**
 * Keeps a page that shows no balance in step with it: an order that fills leaves the list of open ones, and a first deposit
 * is noticed.
 */
export const useFollowMoney = () => void useBalances(nothing, { enableRefetch: true });

const nothing = () => null;

/** Whatever `select` makes of the balances; its caller is drawn again only when that changes. */
function useBalances<Selected>(
  select: (balances: WalletBalance[]) => Selected,
  { enableRefetch = false }: Options = {},
) {
  const request = useBalancesRequest();
  const { isVerified, state } = useVerified(useMemo(() => select([]), [select]));
  const query = useQuery({
    ...request,
    enabled: isVerified,
    select: useCallback(({ list }: Polled<WalletBalance>) => select(list), [select]),
    refetchInterval: enableRefetch && atServersPace,
  });
  return isVerified ? query : state;
}

/** All that is known of a currency that has left the exchange while the customer still has some. */
const delisted = (code: string): SupportedCurrency => ({
  currencyGroup: code,
  currency_id: 0,
  name: code,
  currencySymbol: code,
  decimal_point: K_MAX_DP_WALLET,
  is_upcoming: false,
  wallets: [],
});

const hasSome = ({ summarized_balance }: WalletBalance) => readDecimalText(summarized_balance)?.gt(0) === true;

/** A currency with what the customer has of it. */
export type WalletBalanceListItem = SupportedCurrency & {
  /** Absent while it is not known. */
  summarizedBalance?: string;
  /** Rupiah for one unit; only currencies that the customer holds have it. */
  exchangeRate?: string;
};

/** What a row is worth in rupiah; undefined while that is not known. */
export const worthOfBalance = ({ currencyGroup, summarizedBalance, exchangeRate }: WalletBalanceListItem) =>
  inRupiah({ currency: currencyGroup, summarized_balance: summarizedBalance, exchange_rate: exchangeRate });

/**
 * All currencies that are traded, held or not, and whatever else is held, as soon as the catalogue is there; the flags tell
 * of the balances. A row stays the same object until its own figures change.
 */
export function useQueryWalletBalanceList() {
  const query = useQueryBalanceBulkWallet();
  const { data: balances } = query;
  const withBalances = useCallback(
    (wallets: SupportedCurrency[]): WalletBalanceListItem[] => {
      const held = new Map(balances?.map((balance) => [balance.currency, balance]));
      const known = new Set(wallets.map(({ currencyGroup }) => currencyGroup));
      const others = balances?.filter((balance) => !known.has(balance.currency) && hasSome(balance)) ?? [];
      const shown = wallets.filter(({ is_upcoming, currencyGroup }) => !is_upcoming || held.has(currencyGroup));
      return [...shown, ...others.map(({ currency }) => delisted(currency))].map((wallet) => {
        const balance = held.get(wallet.currencyGroup);
        const summarizedBalance = balance ? balance.summarized_balance : balances && '0';
        // Nothing is worth nothing at any price: a row without a balance is not drawn again with each of them.
        const isEmpty = readDecimalText(summarizedBalance)?.isZero();
        return { ...wallet, summarizedBalance, exchangeRate: isEmpty ? undefined : balance?.exchange_rate };
      });
    },
    [balances],
  );
  const catalogue = useCatalogue({ select: withBalances });
  const refetch = () => Promise.all([catalogue.data ? undefined : catalogue.refetch(), query.refetch()]);
  return {
    data: catalogue.data,
    /** What else is held isn't known yet. */
    isWaiting: !balances && !hasNoAnswer(query),
    isError: hasNoAnswer(query) || hasNoAnswer(catalogue),
    refetch,
  };
}

/** What the customer holds of each currency, zeros included. */
export const useQueryWalletBalanceValues = () => useHoldings(allOf);

const allOf = (holdings: WalletBalanceValue[]) => holdings;

export const useQueryWalletBalanceValue = ({ currencyGroup }: { currencyGroup: string }) =>
  useHoldings(
    (holdings) => holdings.find((holding) => holding.currencyGroup === currencyGroup) ?? { currencyGroup, amount: '0' },
  );
