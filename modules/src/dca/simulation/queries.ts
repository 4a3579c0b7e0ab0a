import { combineQueries, type QueryState, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { useMemo } from 'react';
import { type DCASimulationParams, fetchPrice, getSimulatedPurchases, getSimulatedTotals } from './api';
import { type DCACalculatorSummary, type DCASimulation, toSimulation, withValue } from './figures';

const { DCA_CALCULATOR_SUMMARY_QUERY_KEY, DCA_DETAIL_QUERY_KEY, TRADING_EXCHANGE_RATE_QUERY_KEY } = RetailQueryKeys;

/** What one coin costs now. Each screen that opens asks anew. */
export function useQueryPrice({ currencyGroup }: { currencyGroup: string }) {
  const fetch = useFetch(fetchPrice);
  return useQuery({
    queryKey: [TRADING_EXCHANGE_RATE_QUERY_KEY, { currencyGroup }],
    queryFn: async () => (await fetch(currencyGroup)).data.payload.price,
    staleTime: 0,
  });
}

/** What a recurring buy would have brought, and what that is worth now. */
export function useQueryDCACalculatorSummary(params: DCASimulationParams): QueryState<DCACalculatorSummary> {
  const fetch = useFetch(getSimulatedTotals);
  const totals = useQuery({
    queryKey: [DCA_CALCULATOR_SUMMARY_QUERY_KEY, params],
    queryFn: async () => (await fetch(params)).data.payload,
  });
  return combineQueries([totals, useQueryPrice(params)], withValue);
}

/** The same, purchase by purchase. */
export function useQueryDCADetail(params: DCASimulationParams): QueryState<DCASimulation> {
  const fetch = useFetch(getSimulatedPurchases);
  const answer = useQuery({
    queryKey: [DCA_DETAIL_QUERY_KEY, params],
    queryFn: async () => {
      const simulation = (await fetch(params)).data.payload;
      if (!simulation.purchases.length) throw new Error('No purchases');
      return simulation;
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
