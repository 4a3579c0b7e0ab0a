export { TabToCome } from './TabToCome';
export { useIsShowFuturesExperiment } from './useIsShowFuturesExperiment';
export { ProWatchlistCategory } from './watchlist/api';
export { MarketFavoriteIcon } from './watchlist/MarketFavoriteIcon';
export { useProWatchlist, useQueryFavoriteMarkets } from './watchlist/queries';
