import { useIsFocused } from '@react-navigation/native';
import { getAmountNumber, getTransactions, type TransactionRecord } from 'modules/records/public';
import { RetailQueryKeys, useFetch, usePoll, useQuery } from 'packages/network';
import { useState } from 'react';

const POLL_MS = 5000;

type Awaited = {
  /** What the customer pays, or what arrives of it: the history may tell either. */
  amounts: (string | number)[];
  /** Milliseconds since 1970, for an amount that nobody else pays. */
  since?: number;
  /** Ids of the deposits that were there already; left out without `since`, those that are there when the page opens. */
  before?: string[];
  /** Whether there is reason to look. */
  isDue?: boolean;
};

const amountOf = (record: TransactionRecord) =>
  (['total_amount', 'transfer_amount'] as const).map((key) => getAmountNumber(record, key));

/** Whether the history tells of a deposit. It is asked again and again while the page is in view. */
export function useArrival({ amounts, since, before, isDue = true }: Awaited) {
  const fetch = useFetch(getTransactions);
  const { data, refetch, isRefetching } = useQuery({
    queryKey: [RetailQueryKeys.TRANSACTIONS_QUERY_KEY, 'deposits', since],
    queryFn: async () => (await fetch({ txType: 'deposit', currency: 'IDR', startTimestamp: since })).data.payload,
    enabled: isDue,
    staleTime: 0,
    gcTime: 0,
  });
  const isInView = useIsFocused();
  usePoll(refetch, isDue && isInView && POLL_MS);
  const [atFirst, setAtFirst] = useState<string[]>();
  if (!atFirst && data) setAtFirst(data.map(({ transaction_id }) => transaction_id));
  const others = before ?? (since === undefined ? atFirst : []);
  const hasArrived =
    others &&
    data
      ?.filter(({ transaction_id }) => !others.includes(transaction_id))
      .some((record) => amountOf(record).some((known) => amounts.some((amount) => known?.eq(amount))));
  return { hasArrived, refetch, isRefetching };
}
