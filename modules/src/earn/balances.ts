import { useQueryMarketTickers } from 'modules/coins/public';
import { useAuth } from 'packages/auth/useAuth';
import { type QueryState, RetailQueryKeys, readOn, useFetch, useInfiniteQuery, useQuery } from 'packages/network';
import type { Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import { useMemo } from 'react';
import {
  type EarnTotalBalance,
  type EarnTransaction,
  getAssetBalances,
  getFlexibleBalance,
  getInOuts,
  getInterest,
  getInterests,
  getLocked,
  getLockeds,
  getOngoingInterest,
  getTotalBalances,
  type LockedDeposit,
  type LockedEarnPosition,
  type LockedProduct,
  previewLockedDeposit,
} from './api';

const {
  EARN_BALANCES_QUERY_KEY,
  EARN_BALANCE_QUERY_KEY,
  EARN_LOCKED_DEPOSIT_QUERY_KEY,
  EARN_LOCKED_DETAIL_QUERY_KEY,
  EARN_LOCKED_QUERY_KEY,
  EARN_ON_PROGRESS_INTEREST_QUERY_KEY,
  EARN_TOTAL_BALANCES_QUERY_KEY,
  EARN_TRANSACTION_DETAIL_QUERY_KEY,
  EARN_TRANSACTION_INTEREST_QUERY_KEY,
  EARN_TRANSACTION_IN_OUTS_QUERY_KEY,
} = RetailQueryKeys;

/** What the customer has in earn, asset by asset. */
export function useQueryEarnTotalBalances() {
  const fetch = useFetch(getTotalBalances);
  return useQuery({
    queryKey: [EARN_TOTAL_BALANCES_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data.assets,
  });
}

/** What an asset in earn is worth, and the interest that it has brought; both absent while no price is known. */
export type EarnAssetWithBalance = EarnTotalBalance & { fiatBalance?: Decimal; interestBalance?: Decimal };

/** As `useQueryEarnTotalBalances`, with rupiah as soon as the prices are there. */
export function useEarnAssetsWithBalance(): QueryState<EarnAssetWithBalance[]> {
  const { data: assets, isError, errorUpdateCount, refetch } = useQueryEarnTotalBalances();
  const { data: tickers } = useQueryMarketTickers({ enableRefetch: false });
  const data = useMemo(() => {
    const prices = new Map(tickers?.map(({ pair, latestPrice }) => [pair, latestPrice]));
    return assets?.map((asset) => {
      const price = tickers && (prices.get(`${asset.asset_name.toLowerCase()}/idr`) ?? 0);
      const worth = (amount: string | number = 0) =>
        price === undefined ? undefined : readDecimalText(amount)?.times(price);
      return { ...asset, fiatBalance: worth(asset.balances), interestBalance: worth(asset.total_interests) };
    });
  }, [assets, tickers]);
  return { data, isError, errorUpdateCount, refetch };
}

/** What the customer has of one asset, flexible and locked; guests read the rates from it. */
export function useQueryEarnBalances(currencyGroup: string) {
  const fetch = useFetch(getAssetBalances);
  return useQuery({
    queryKey: [EARN_BALANCES_QUERY_KEY, currencyGroup],
    queryFn: async () => (await fetch(currencyGroup)).data.data,
  });
}

/** What the customer has locked of an asset, product by product. */
export function useQueryLockedProducts(currencyGroup: string): QueryState<LockedProduct[]> {
  const { data, isError, errorUpdateCount, refetch } = useQueryEarnBalances(currencyGroup);
  const products = data && (data.data_locked ? data.data_locked.details : []);
  // Where one can't be read, nobody knows them: that isn't 0.
  return { data: products ?? undefined, isError: isError || products === null, errorUpdateCount, refetch };
}

/** What of an asset can be taken out at any time. */
export function useQueryEarnBalance(currencyGroup: string) {
  const fetch = useFetch(getFlexibleBalance);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [EARN_BALANCE_QUERY_KEY, currencyGroup],
    queryFn: async () => (await fetch(currencyGroup)).data.payload.balance,
    enabled: isLoggedIn,
  });
}

const timeOf = (date: string) => new Date(date).getTime();
const earlier = readOn(
  (transaction: EarnTransaction) => transaction.earn_transaction_id,
  ({ date }) => timeOf(date),
);

/** Deposits, withdrawals and interest of an asset; no types stand for all. */
export function useQueryEarnTransactionInOuts(currencyGroup: string, types: string[]) {
  const fetch = useFetch(getInOuts);
  const { isLoggedIn } = useAuth();
  return useInfiniteQuery({
    queryKey: [EARN_TRANSACTION_IN_OUTS_QUERY_KEY, currencyGroup, types],
    queryFn: async ({ pageParam }) => (await fetch(currencyGroup, types, pageParam)).data.payload.earn_transactions,
    initialPageParam: undefined as number | undefined,
    ...earlier,
    enabled: isLoggedIn,
  });
}

/** Interest that the flexible product has paid. */
export function useQueryEarnTransactionInterests(currencyGroup: string) {
  const fetch = useFetch(getInterests);
  const { isLoggedIn } = useAuth();
  return useInfiniteQuery({
    queryKey: [EARN_TRANSACTION_INTEREST_QUERY_KEY, currencyGroup],
    queryFn: async ({ pageParam }) => (await fetch(currencyGroup, pageParam)).data.payload.earn_transactions,
    initialPageParam: undefined as number | undefined,
    ...earlier,
    enabled: isLoggedIn,
  });
}

export function useQueryEarnTransactionDetail({
  currencyGroup,
  earnTransactionId,
}: {
  currencyGroup: string;
  earnTransactionId: string;
}) {
  const fetch = useFetch(getInterest);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [EARN_TRANSACTION_DETAIL_QUERY_KEY, currencyGroup, earnTransactionId],
    queryFn: async () => (await fetch(currencyGroup, earnTransactionId)).data.payload.earn_transaction,
    enabled: isLoggedIn,
  });
}

/** Interest that the next payment will bring. */
export function useQueryEarnOnProgressInterest(currencyGroup: string) {
  const fetch = useFetch(getOngoingInterest);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [EARN_ON_PROGRESS_INTEREST_QUERY_KEY, currencyGroup],
    queryFn: async () => (await fetch(currencyGroup)).data.data,
    enabled: isLoggedIn,
  });
}

const laterDue = readOn(
  (position: LockedEarnPosition) => position.earn_transaction_id,
  ({ raw_due_date }) => timeOf(raw_due_date),
);

/** The customer's locked deposits of an asset. */
export function useQueryEarnLockeds(currencyGroup: string) {
  const fetch = useFetch(getLockeds);
  const { isLoggedIn } = useAuth();
  return useInfiniteQuery({
    queryKey: [EARN_LOCKED_QUERY_KEY, currencyGroup],
    queryFn: async ({ pageParam }) => (await fetch(currencyGroup, pageParam)).data.data.transactions,
    initialPageParam: undefined as number | undefined,
    ...laterDue,
    enabled: isLoggedIn,
  });
}

/** One locked deposit, by its id in the wallet's history. */
export function useQueryEarnLockedDetail(transactionId: string) {
  const fetch = useFetch(getLocked);
  return useQuery({
    queryKey: [EARN_LOCKED_DETAIL_QUERY_KEY, transactionId],
    queryFn: async () => {
      const { data } = (await fetch(transactionId)).data;
      return { ...data, asset_name: data.asset_name.toUpperCase() };
    },
  });
}

/** The terms on which the exchange would lock an amount, asked for anew each time: an old answer names old dates. */
export function useQueryEarnLockedDeposit(deposit: LockedDeposit) {
  const fetch = useFetch(previewLockedDeposit);
  return useQuery({
    queryKey: [EARN_LOCKED_DEPOSIT_QUERY_KEY, deposit],
    queryFn: async () => (await fetch(deposit)).data.data,
    staleTime: 0,
    gcTime: 0,
  });
}
