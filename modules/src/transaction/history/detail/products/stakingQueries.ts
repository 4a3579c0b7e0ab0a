/*
 * Fetches what the record of a stake or of staking interest leaves out. One factory builds both
 * requests from a kind and a form of the expected payload; each hook wraps its request in a query
 * kept per id and hands out the payload alone.
 */
import type { TransactionStatus } from 'modules/records/public';
import { RetailQueryKeys, request, useFetch, useQuery } from 'packages/network';
import { amount, type Form, text, word } from 'packages/network/form';

/**
 * The const type parameter keeps the exact form, so the payload's type follows from it. The id is
 * encoded to stay one segment of the path: 'a/b' is sent as 'a%2Fb'.
 */
const getDetail =
  <const Detail extends Form>(kind: 'interest' | 'stake', detail: Detail) =>
  (id: string) =>
    request({
      url: `/v2/staking/transactions/${kind}/${encodeURIComponent(id)}`,
      showSnackbarOnError: false,
      answer: { payload: detail },
    });
const getInterest = getDetail('interest', { created_at: text, tier: text, percentage: amount });
const getStake = getDetail('stake', { status: word<TransactionStatus>(), date: text });

/** What staking paid once, by the id that its record refers to; null for a record that refers to none. */
export function useQueryStakingInterestTransactionDetail(id = '') {
  const fetch = useFetch(getInterest);
  const query = useQuery({
    queryKey: [RetailQueryKeys.USER_BANKS_QUERY_KEY, id],
    queryFn: async () => (await fetch(id)).data.payload,
    enabled: id !== '',
  });
  // A query that is not enabled fetches nothing, so null is put in its place to tell "there is
  // nothing to fetch" from "not here yet".
  return id ? query : { ...query, data: null };
}

export function useQueryStakingTransactionDetail(id: string) {
  const fetch = useFetch(getStake);
  return useQuery({
    queryKey: [RetailQueryKeys.STAKING_TRANSACTION_DETAIL_QUERY_KEY, id],
    queryFn: async () => (await fetch(id)).data.payload,
    enabled: id !== '',
  });
}
