export { TabToCome } from './TabToCome';
export { useIsShowFuturesExperiment } from './useIsShowFuturesExperiment';
export { MarketFavoriteIcon } from './watchlist/MarketFavoriteIcon';
export { useQueryFavoriteMarkets } from './watchlist/queries';
