/*
 * Reads the customer's transaction history page by page, and single transactions by id. The
 * history runs back in time: the first page ends at `to`, and each further one at the moment of
 * the last record so far. Until the customer is verified, the list hook returns the state from
 * `useVerified` in place of the query.
 */
import { useVerified } from 'packages/account/useVerified';
import { useAuth } from 'packages/auth/useAuth';
import { lastPage } from 'packages/components/states/useNextPage';
import { RetailQueryKeys, readOn, useFetch, useInfiniteQuery, useQuery } from 'packages/network';
import { getTransaction, getTransactions } from './api';
import type { TransactionHistoryFilter, TransactionRecord } from './types';

const { TRANSACTIONS_DETAIL_QUERY_KEY, TRANSACTIONS_QUERY_KEY } = RetailQueryKeys;

export type WantedTransactions = Omit<TransactionHistoryFilter, 'token'> & { token?: { currencyGroup: string } };

/** The customer's transactions, newest first, as one list that grows with each `fetchNextPage`. */
export function useQueryTransactionHistory({ from, to, token, transactionType }: WantedTransactions = {}) {
  const fetch = useFetch(getTransactions);
  const { isVerified, state } = useVerified(none);
  const filter = { currency: token?.currencyGroup, txType: transactionType, startTimestamp: timeOf(from) };
  const initialPageParam = timeOf(to);
  // The end of the first page is part of the key, so another `to` starts a list of its own instead
  // of adding to this one.
  const query = useInfiniteQuery({
    queryKey: [TRANSACTIONS_QUERY_KEY, { ...filter, initialPageParam }],
    queryFn: async ({ pageParam: endTimestamp }) => (await fetch({ ...filter, endTimestamp })).data.payload,
    initialPageParam,
    ...earlier,
    enabled: isVerified,
    staleTime: 0,
  });
  return isVerified ? query : { ...state, ...lastPage };
}

/**
 * Declared once for the module, so that it is the same array in each render.
 */
const none: TransactionRecord[] = [];

const timeOf = (date: Date | string | undefined) => (date ? new Date(date).getTime() : undefined);

/**
 * The next page ends at the moment of the last record and may bring that record again. The id
 * tells which ones are already listed.
 */
const earlier = readOn(
  (record: TransactionRecord) => record.transaction_id,
  (last) => timeOf(last.created_at),
);

/**
 * Needs a login but, unlike the list, no verification. A missing id becomes empty text, which
 * keeps the query from running.
 */
export function useQueryTransactionDetail({ transactionId = '' }: { transactionId?: string }) {
  const fetch = useFetch(getTransaction);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [TRANSACTIONS_DETAIL_QUERY_KEY, { transactionId }],
    queryFn: async () => (await fetch(transactionId)).data.payload,
    enabled: isLoggedIn && transactionId !== '',
    staleTime: 0,
  });
}
