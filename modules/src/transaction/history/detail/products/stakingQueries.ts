import type { TransactionStatus } from 'modules/records/public';
import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';

type Interest = { created_at: string; tier: number | string; percentage: number | string };
type Stake = { status: TransactionStatus; date: string };

const getDetail =
  <Detail>(kind: 'interest' | 'stake') =>
  (id: string): FetchConfig<{ payload?: Detail }> => ({
    url: `/v2/staking/transactions/${kind}/${encodeURIComponent(id)}`,
    showSnackbarOnError: false,
  });
const getInterest = getDetail<Interest>('interest');
const getStake = getDetail<Stake>('stake');

/** What staking paid once, by the id that its record refers to; null for a record that refers to none. */
export function useQueryStakingInterestTransactionDetail(id = '') {
  const fetch = useFetch(getInterest);
  const query = useQuery({
    queryKey: [RetailQueryKeys.USER_BANKS_QUERY_KEY, id],
    queryFn: async () => (await fetch(id)).data.payload ?? null,
    enabled: id !== '',
  });
  return id ? query : { ...query, data: null };
}

export function useQueryStakingTransactionDetail(id: string) {
  const fetch = useFetch(getStake);
  return useQuery({
    queryKey: [RetailQueryKeys.STAKING_TRANSACTION_DETAIL_QUERY_KEY, id],
    queryFn: async () => (await fetch(id)).data.payload ?? null,
    enabled: id !== '',
  });
}
