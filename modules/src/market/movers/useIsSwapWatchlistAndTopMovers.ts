import { useQueryExperiment } from 'packages/experiments';

/** Whether the home screen shows the biggest movers before the watchlist. */
export const useIsSwapWatchlistAndTopMovers = (): boolean =>
  useQueryExperiment('home-watchlist-top-movers-a-b-testing').data?.value === 'treatment';
