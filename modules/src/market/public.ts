import { customerKey } from 'packages/storage';

export {
  type EstimatedTradingPrice,
  useQueryEstimationTradingPrice,
  useQueryEstimationTradingPriceOnce,
} from './tradePrice/queries';
export { useIsShowFuturesExperiment } from './useIsShowFuturesExperiment';
export { ProWatchlistCategory } from './watchlist/api';
export { MarketFavoriteIcon } from './watchlist/MarketFavoriteIcon';
export { useProWatchlist, useQueryFavoriteMarkets } from './watchlist/queries';

/** The customer knows about price alerts. */
export const K_ASYNC_STORAGE_PRICE_ALERT_ONBOARDING = customerKey('_price_alert_onboarding');
