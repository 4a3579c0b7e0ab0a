/*
 * Ties the watchlist requests to the shared saved-list hooks under one key, so reading and writing
 * meet in the same cache entry.
 */
import { useMutateSavedList, useQuerySavedList } from 'modules/shared/savedList/savedList';
import { useAuth } from 'packages/auth/useAuth';
import { K_DEFAULT_WATCHLIST } from 'packages/config/constants';
import { RetailQueryKeys, useFetch } from 'packages/network';
import { getFavoriteMarkets, putFavoriteMarkets } from './api';

const spotKey = [RetailQueryKeys.MARKET_FAV_MARKET_QUERY_KEY];

/** The coins that the customer follows; guests see the exchange's own choice. */
export function useQueryFavoriteMarkets() {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getFavoriteMarkets);
  // Only a missing list falls back to the default; an empty one stays empty.
  const list = useQuerySavedList(spotKey, async () => (await fetch()).data.payload.currencies ?? K_DEFAULT_WATCHLIST);
  // Guests get only the data replaced.
  return isLoggedIn ? list : { ...list, data: K_DEFAULT_WATCHLIST };
}

export const useMutatePutFavoriteMarkets = () => useMutateSavedList(spotKey, useFetch(putFavoriteMarkets));
