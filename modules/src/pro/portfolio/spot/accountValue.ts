import dayjs from 'dayjs';
import { fetchConfigBuilder, useFetch, useProStore } from 'modules/pro/core/public';
import type { ChartInterval } from 'modules/shared/charts/intervals';
import { useVerified } from 'packages/account/useVerified';
import { RetailQueryKeys, useQuery } from 'packages/network';
import { amount, maybe, number } from 'packages/network/form';

const getAccountValueChart = (params: { interval: ChartInterval }) =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/fe-api/get-account-value-chart',
    params,
    /** In rupiah; the time in seconds. */
    answer: { items: maybe([{ account_value: amount, created_at: number }]) },
  });

const FRESH_MS = 30_000;
const noPast: { at: string; balance_idr: string }[] = [];

/** What the Pro spot wallet was worth in a period, oldest first. */
export function useQueryAccountValueChart(params: { interval: ChartInterval }) {
  const fetch = useFetch(getAccountValueChart);
  const isLoggedInPro = useProStore(({ auth }) => auth.isLoggedInPro);
  const { isVerified, state } = useVerified(noPast);
  const query = useQuery({
    queryKey: [RetailQueryKeys.K_PRO_ACCOUNT_VALUE_CHART, params],
    queryFn: async () => (await fetch(params)).data.data.items.map(read),
    enabled: isVerified && isLoggedInPro,
    staleTime: FRESH_MS,
    select: beforeToday,
  });
  return isVerified ? query : state;
}

/** The points before today's, which is drawn with the present value. A first day has no others, so it keeps its own. */
const beforeToday = (past: typeof noPast) => {
  const isOver = !dayjs(past.at(-1)?.at).isSame(dayjs(), 'day');
  return isOver || past.length === 1 ? past : past.slice(0, -1);
};

const read = ({ account_value, created_at }: { account_value: string; created_at: number }) => ({
  at: new Date(created_at * 1000).toISOString(),
  balance_idr: account_value,
});
