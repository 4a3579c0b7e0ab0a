import { useMutateSavedList, useQuerySavedList } from 'modules/shared/savedList/savedList';
import { useAuth } from 'packages/auth/useAuth';
import { K_DEFAULT_WATCHLIST } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys, useFetch } from 'packages/network';
import { customerMemory } from 'packages/storage';
import { SnackbarService } from 'packages/tessel-ui';
import { useEffect } from 'react';
import { getFavoriteMarkets, getProWatchlist, ProWatchlistCategory, putFavoriteMarkets, putProWatchlist } from './api';

const spotKey = [RetailQueryKeys.MARKET_FAV_MARKET_QUERY_KEY];

/** The coins that the customer follows; guests see the exchange's own choice. */
export function useQueryFavoriteMarkets() {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getFavoriteMarkets);
  const list = useQuerySavedList(spotKey, async () =>
    listOr(K_DEFAULT_WATCHLIST, (await fetch()).data.payload.currencies),
  );
  return isLoggedIn ? list : { ...list, data: K_DEFAULT_WATCHLIST };
}

export const useMutatePutFavoriteMarkets = () => useMutateSavedList(spotKey, useFetch(putFavoriteMarkets));

function listOr(standard: string[], list: string[] | null | undefined) {
  if (list && !Array.isArray(list)) throw new Error('No watchlist');
  return list ?? standard;
}

/** Tells at once what the customer has done with a coin or a market. */
export function useTellWatched() {
  const { t } = useTranslation();
  return (isAdded: boolean, tokenType: string) =>
    SnackbarService.show({ description: t(`snackbar.watchlist_${isAdded ? 'add' : 'remove'}`, { tokenType }) });
}

/** A watchlist is never empty; says so to whoever takes the last entry off. */
export function useCanEmptyNoWatchlist() {
  const { t } = useTranslation();
  return (list: string[]) => {
    if (!list.length) SnackbarService.show({ type: 'danger', description: t('edit_watchlist.empty.warning') });
    return list.length > 0;
  };
}

const defaults = {
  [ProWatchlistCategory.SPOT]: ['BTC-IDR', 'ETH-IDR', 'SOL-IDR', 'DVQ-IDR'],
  [ProWatchlistCategory.PERPS]: ['BTCUSDT-PERP', 'ETHUSDT-PERP', 'SOLUSDT-PERP'],
};

/** Lists that were filled already: a write that fails is not tried again and again. */
const filled = customerMemory(() => new Set<ProWatchlistCategory>());

/** The markets that the customer follows in the Pro area: pairs, or futures. */
export function useProWatchlist(category: ProWatchlistCategory) {
  const { isLoggedIn } = useAuth();
  const key = ['pro-watchlist', category];
  const get = useFetch(getProWatchlist);
  const put = useFetch(putProWatchlist);
  const list = useQuerySavedList(key, async () => listOr([], (await get(category)).data.data.assets));
  const { mutate } = useMutateSavedList(key, (assets) => put(category, assets));
  const tellWatched = useTellWatched();
  const canSave = useCanEmptyNoWatchlist();
  const { editable } = list;

  const isEmpty = isLoggedIn && editable?.length === 0;
  useEffect(() => {
    if (!isEmpty || filled.current.has(category)) return;
    filled.current.add(category);
    mutate(defaults[category]);
  }, [isEmpty, category, mutate]);

  const updateWatchlist = (next: string[]) => {
    if (canSave(next)) mutate(next);
  };
  return {
    ...list,
    data: isLoggedIn ? list.data : defaults[category],
    addSingleWatchlist: (symbol: string) => {
      if (!editable) return;
      mutate([...editable, symbol]);
      tellWatched(true, symbol);
    },
    removeSingleWatchlist: (symbol: string) => {
      const next = editable?.filter((watched) => watched !== symbol);
      if (!next || !canSave(next)) return;
      mutate(next);
      tellWatched(false, symbol);
    },
    updateWatchlist,
  };
}
