export { MarketFavoriteIcon } from './watchlist/MarketFavoriteIcon';
export { useQueryFavoriteMarkets } from './watchlist/queries';
