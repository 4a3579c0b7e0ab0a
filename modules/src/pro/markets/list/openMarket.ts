import { navigationService } from 'packages/navigation';
import { ProWatchlistCategory } from '../watchlist/api';

const pages = {
  [ProWatchlistCategory.SPOT]: (symbol: string) =>
    navigationService.navigate('ProTradeStack', { screen: 'ProTradeScreen', params: { symbol } }),
  [ProWatchlistCategory.PERPS]: (symbol: string) =>
    navigationService.navigate('PerpsTradeStack', { screen: 'PerpsTradeScreen', params: { symbol } }),
};

/** Opens the page where a market is traded. */
export const openMarket = (category: ProWatchlistCategory, symbol: string) => void pages[category](symbol);
