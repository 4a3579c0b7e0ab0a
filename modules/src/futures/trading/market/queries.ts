import dayjs from 'dayjs';
import { K_PERPS_FUNDING_RATES_QUERY_KEY, K_PERPS_INSURANCES_QUERY_KEY, useFetch } from 'modules/pro/core/public';
import { useQuery } from 'packages/network';
import { getFundingRates, getInsurances } from './api';

const MOST = 100;

/** The funding rates of the last three months, newest first. */
export function useQueryPerpsFundingRates(symbol: string) {
  const fetch = useFetch(getFundingRates);
  // The same all day, and another one from midnight on.
  const from = dayjs().subtract(3, 'month').startOf('day').valueOf();
  const to = dayjs().endOf('day').valueOf();
  const filter = { from, limit: MOST, symbol, to };
  return useQuery({
    queryKey: [K_PERPS_FUNDING_RATES_QUERY_KEY, filter],
    queryFn: async () => (await fetch(filter)).data.data.fundings.sort((one, other) => other.timestamp - one.timestamp),
  });
}

/** What the fund holds that pays when the margin of a position was not enough. */
export function useQueryPerpsInsurances(asset: string) {
  const fetch = useFetch(getInsurances);
  return useQuery({
    queryKey: [K_PERPS_INSURANCES_QUERY_KEY, { asset }],
    queryFn: async () => (await fetch({ asset })).data.data.insurances,
  });
}
