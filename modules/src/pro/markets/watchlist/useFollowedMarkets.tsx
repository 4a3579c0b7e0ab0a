import { PerpsMaintenance, useArePerpsClosed } from 'modules/pro/core/live/public';
import type { ProMarketListItem } from '../list/marketList';
import { useProWatchlistItem } from '../list/useMarketListData';
import { ProWatchlistCategory } from './api';

const none: ProMarketListItem[] = [];

/** What a list of the markets that the customer follows shows. Where futures are closed, it says so in their place. */
export function useFollowedMarkets(options: Parameters<typeof useProWatchlistItem>[0]) {
  const markets = useProWatchlistItem(options);
  const isClosed = useArePerpsClosed() && options.category === ProWatchlistCategory.PERPS;
  return isClosed ? { markets: { ...markets, data: none }, empty: <PerpsMaintenance /> } : { markets };
}
