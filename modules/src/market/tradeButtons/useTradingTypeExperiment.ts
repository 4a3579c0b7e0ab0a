import { useQueryExperiment } from 'packages/experiments';

/** Which of the two trade screens this customer's buttons open. */
export function useTradingTypeExperiment() {
  const { data, isLoading } = useQueryExperiment('trading-default-type');
  return { screen: data?.value ?? 'market-order', isLoading };
}
