export { TabToCome } from './TabToCome';
export {
  type EstimatedTradingPrice,
  useQueryEstimationTradingPrice,
  useQueryEstimationTradingPriceOnce,
} from './tradePrice/queries';
export { useIsShowFuturesExperiment } from './useIsShowFuturesExperiment';
export { ProWatchlistCategory } from './watchlist/api';
export { MarketFavoriteIcon } from './watchlist/MarketFavoriteIcon';
export { useProWatchlist, useQueryFavoriteMarkets } from './watchlist/queries';
