/*
 * Reads staking data through cached queries, each a hook that binds an API call to a key and
 * unwraps its payload. Balances, interest and the lists of unstakes wait for a signed-in customer,
 * while benefits and durations are asked for guests too. Balance keys share their first part, so
 * an invalidation by that part reaches all of them. The last hook asks nothing of its own: it
 * combines the stake with the benefits into a progress figure.
 */
import { useAuth } from 'packages/auth/useAuth';
import { combineQueries, RetailQueryKeys, useFetch, useInfiniteQuery, useQuery } from 'packages/network';
import {
  calculateUnstake,
  getBenefits,
  getSettledBalance,
  getStakingBalance,
  getTotalInterest,
  getUnstake,
  getUnstakeDurations,
  getUnstakes,
  getUnstakingBalance,
} from './api';
import { levelProgress } from './levels/levelProgress';

const {
  STAKING_BALANCE_QUERY_KEY,
  STAKING_BENEFITS_QUERY_KEY,
  STAKING_TOTAL_INTEREST_QUERY_KEY,
  STAKING_TRANSACTION_PENDING_QUERY_KEY,
  STAKING_TRANSACTION_QUERY_KEY,
  STAKING_UNSTAKE_PENDING_QUERY_KEY,
  STAKING_UNSTAKE_TRANSACTION_DETAIL_QUERY_KEY,
  STAKING_UNSTAKING_CALCULATION_DETAIL_QUERY_KEY,
  STAKING_UNSTAKING_CALCULATION_QUERY_KEY,
} = RetailQueryKeys;

/** All levels of the exchange's own token with what they grant, and the customer's own level. */
export function useQueryStakingBenefits() {
  const fetch = useFetch(getBenefits);
  const { isLoggedIn } = useAuth();
  // The sign-in state is part of the key because the answer depends on it: a guest's answer must
  // not be served to a customer.
  return useQuery({
    queryKey: [STAKING_BENEFITS_QUERY_KEY, isLoggedIn],
    queryFn: async () => (await fetch(isLoggedIn)).data.payload,
  });
}

/** The smallest stake that grants a benefit; 0 while that isn't known. */
export function useQueryStakingBenefitMinimumBalance(benefitKey: string): number {
  const { data } = useQueryStakingBenefits();
  // Takes the first match, so the result is the smallest stake only as long as the levels come in
  // ascending order. A benefit that a level lacks becomes NaN, which is not above 0. If no level
  // grants it, the result is 0 as well.
  const level = data?.benefits.find(({ benefits }) => Number(benefits[benefitKey]) > 0);
  return Number(level?.minimum_stake_amount ?? 0);
}

/** What the customer has staked. */
export function useQueryStakingBalance(currencyGroup: string) {
  const fetch = useFetch(getStakingBalance);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [STAKING_BALANCE_QUERY_KEY, currencyGroup],
    queryFn: async () => (await fetch(currencyGroup)).data.payload.balance,
    enabled: isLoggedIn,
  });
}

export function useQueryStakingSettledBalance(currencyGroup: string) {
  const fetch = useFetch(getSettledBalance);
  const { isLoggedIn } = useAuth();
  // 'settled' keeps this figure apart from the whole balance, which is cached under the same first
  // part.
  return useQuery({
    queryKey: [STAKING_BALANCE_QUERY_KEY, 'settled', currencyGroup],
    queryFn: async () => (await fetch(currencyGroup)).data.payload.balance,
    enabled: isLoggedIn,
  });
}

/** All interest that staking has paid so far. */
export function useQueryStakingTotalInterest(currencyGroup: string) {
  const fetch = useFetch(getTotalInterest);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [STAKING_TOTAL_INTEREST_QUERY_KEY, currencyGroup],
    queryFn: async () => (await fetch(currencyGroup)).data.payload.total,
    enabled: isLoggedIn,
  });
}

/** What is on its way back to the wallet. */
export function useQueryUnstakePendingBalance(currencyGroup: string) {
  const fetch = useFetch(getUnstakingBalance);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [STAKING_BALANCE_QUERY_KEY, STAKING_UNSTAKE_PENDING_QUERY_KEY, currencyGroup],
    queryFn: async () => (await fetch(currencyGroup)).data.payload.balance,
    enabled: isLoggedIn,
  });
}

function useUnstakes(currencyGroup: string, isPending: boolean) {
  const fetch = useFetch(getUnstakes);
  const { isLoggedIn } = useAuth();
  // Both lists call the same endpoint function, so the key has to differ, or one list would be
  // shown the pages of the other.
  const key = isPending ? STAKING_UNSTAKE_PENDING_QUERY_KEY : STAKING_TRANSACTION_PENDING_QUERY_KEY;
  return useInfiniteQuery({
    queryKey: [STAKING_TRANSACTION_QUERY_KEY, key, currencyGroup],
    queryFn: async ({ pageParam }) => (await fetch(currencyGroup, isPending, pageParam)).data.payload,
    initialPageParam: undefined as string | undefined,
    // A missing or empty cursor becomes undefined, which tells the query that there are no more
    // pages.
    getNextPageParam: ({ cursor }) => cursor || undefined,
    // Callers get one flat list; the cache still holds the pages, whose cursors the paging needs.
    select: ({ pages }) => pages.flatMap(({ staking_transactions }) => staking_transactions),
    enabled: isLoggedIn,
  });
}

export const useQueryStakingPendingUnstakeTransactions = (currencyGroup: string) => useUnstakes(currencyGroup, true);
export const useQueryStakingNonPendingUnstakeTransactions = (currencyGroup: string) =>
  useUnstakes(currencyGroup, false);

/** How long an unstake may take, and what each choice costs. */
export function useQueryUnstakingDurations(currencyGroup: string) {
  const fetch = useFetch(getUnstakeDurations);
  return useQuery({
    queryKey: [STAKING_UNSTAKING_CALCULATION_DETAIL_QUERY_KEY, currencyGroup],
    queryFn: async () => {
      const { durations } = (await fetch(currencyGroup)).data.payload;
      // An empty list counts as a failure, so whoever has data may rely on a first entry, as the
      // unstake confirmation does.
      if (!durations[0]) throw new Error('No unstake without a duration');
      return durations;
    },
  });
}

/** What an unstake would cost and bring, as soon as its duration is known. Asked for anew each time: fees change. */
export function useQueryUnstakingCalculation(unstake: { amount: string; duration?: number; currencyGroup: string }) {
  const { amount, duration, currencyGroup } = unstake;
  const fetch = useFetch(calculateUnstake);
  // The whole input is in the key, so another amount or duration is a new calculation and never
  // shows the figures of the previous one.
  return useQuery({
    queryKey: [STAKING_UNSTAKING_CALCULATION_QUERY_KEY, unstake],
    // The `!` rests on `enabled` below. A manual `refetch` passes that by, so call it only once
    // the duration is known.
    queryFn: async () => (await fetch(currencyGroup, amount, duration!)).data.payload,
    enabled: amount !== '' && currencyGroup !== '' && duration !== undefined,
    staleTime: 0,
    gcTime: 0,
  });
}

export function useQueryUnstakeTransactionDetail(transactionId: string) {
  const fetch = useFetch(getUnstake);
  return useQuery({
    queryKey: [STAKING_UNSTAKE_TRANSACTION_DETAIL_QUERY_KEY, transactionId],
    queryFn: async () => (await fetch(transactionId)).data.payload,
    enabled: transactionId !== '',
  });
}

/** Where between two levels the customer stands, 1.5 half-way from the first to the second; guests stand at 0. */
export function useQueryStakingBalanceProgress(currencyGroup: string) {
  const { isLoggedIn } = useAuth();
  const staked = useQueryStakingBalance(currencyGroup);
  // The stake query is disabled for guests and would never deliver; a fixed '0' lets the
  // combination finish with the benefits alone.
  const balance = isLoggedIn ? staked : { data: '0', isError: false };
  // With levels from 0, 100 and 500, a stake of 300 is 200 of the 400 between the last two, so it
  // stands at 1 + 0.5 = 1.5. From 500 on it stays at 2, the index of the last level.
  return combineQueries([balance, useQueryStakingBenefits()], (amount, { benefits }) =>
    levelProgress(amount, benefits),
  );
}
