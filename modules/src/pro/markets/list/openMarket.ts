import { navigationService } from 'packages/navigation';
import { ProWatchlistCategory } from '../watchlist/api';

const pages = {
  [ProWatchlistCategory.SPOT]: 'ProTradeScreen',
  [ProWatchlistCategory.PERPS]: 'PerpsTradeScreen',
} as const;

/** Opens the page where a market is traded. */
export const openMarket = (category: ProWatchlistCategory, symbol: string) =>
  void navigationService.navigate(pages[category], { symbol });
