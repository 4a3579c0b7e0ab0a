import { useQueryExperiment } from 'packages/experiments';

/** How far this customer's retail area shows the futures market; not at all until the answer is known. */
export function useIsShowFuturesExperiment() {
  const { data } = useQueryExperiment('futures-on-retail');
  const value = data?.value;
  return {
    isShowFuturesTab: value === 'treatment_a' || value === 'treatment_b',
    isShowSimplifiedFuturesTab: value === 'treatment_a',
    isShowAdvancedFuturesTab: value === 'treatment_b',
    isShowFuturesWatchlistAndMarket: value === 'treatment_c',
  };
}
