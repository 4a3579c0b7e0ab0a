export { ProWatchlistCategory } from '../watchlist/api';
export { leverageText, PerpsLeverageTag } from './leverage';
export { type ProMarketListItem, searchMarkets } from './marketList';
export { usePerpsTabTag } from './marketTabs';
export { MarketFilterCategoryEmptyState } from './states';
export { usePerpsMarketListData, useProWatchlistItem } from './useMarketListData';
