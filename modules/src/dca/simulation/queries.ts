import { combineQueries, type QueryState, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { readDecimalText } from 'packages/utils/readAmount';
import { useMemo } from 'react';
import {
  type DCASimulationParams,
  fetchPrice,
  getSimulatedPurchases,
  getSimulatedTotals,
  type SimulationTotals,
} from './api';
import { type DCACalculatorSummary, type DCASimulation, toSimulation, withValue } from './figures';

const { DCA_CALCULATOR_SUMMARY_QUERY_KEY, DCA_DETAIL_QUERY_KEY, TRADING_EXCHANGE_RATE_QUERY_KEY } = RetailQueryKeys;

function totalsIn(totals: SimulationTotals | undefined): SimulationTotals {
  const { totalAssetPurchased, totalFiatInvested } = totals ?? {};
  if (!readDecimalText(totalAssetPurchased) || !readDecimalText(totalFiatInvested)) throw new Error('No totals');
  return totals!;
}

/** What one coin costs now. Each screen that opens asks anew. */
export function useQueryPrice({ currencyGroup }: { currencyGroup: string }) {
  const fetch = useFetch(fetchPrice);
  return useQuery({
    queryKey: [TRADING_EXCHANGE_RATE_QUERY_KEY, { currencyGroup }],
    queryFn: async () => {
      const price = (await fetch(currencyGroup)).data.payload?.price;
      if (!price || !readDecimalText(price.close)) throw new Error('No price');
      return price;
    },
    staleTime: 0,
  });
}

/** What a recurring buy would have brought, and what that is worth now. */
export function useQueryDCACalculatorSummary(params: DCASimulationParams): QueryState<DCACalculatorSummary> {
  const fetch = useFetch(getSimulatedTotals);
  const totals = useQuery({
    queryKey: [DCA_CALCULATOR_SUMMARY_QUERY_KEY, params],
    queryFn: async () => totalsIn((await fetch(params)).data.payload),
  });
  return combineQueries([totals, useQueryPrice(params)], withValue);
}

/** The same, purchase by purchase. */
export function useQueryDCADetail(params: DCASimulationParams): QueryState<DCASimulation> {
  const fetch = useFetch(getSimulatedPurchases);
  const answer = useQuery({
    queryKey: [DCA_DETAIL_QUERY_KEY, params],
    queryFn: async () => {
      const { purchases, summary } = (await fetch(params)).data.payload ?? {};
      if (!Array.isArray(purchases) || purchases.length === 0) throw new Error('No purchases');
      return { purchases, summary: totalsIn(summary) };
    },
  });
  const price = useQueryPrice(params);
  // Made once for each answer: lists and charts of it are drawn again for a new one.
  const data = useMemo(
    () => answer.data && price.data && toSimulation(answer.data, price.data, params.amount),
    [answer.data, price.data, params.amount],
  );
  return combineQueries<[unknown, unknown], DCASimulation>([answer, price], () => data!);
}
