// Apart from the feature's other public parts: its cards must not load with them at start-up.
export { TopMoversSection } from './TopMoversSection';
export { useIsSwapWatchlistAndTopMovers } from './useIsSwapWatchlistAndTopMovers';
