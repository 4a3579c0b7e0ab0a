import { useMutateSavedList, useQuerySavedList } from 'modules/shared/savedList/savedList';
import { useAuth } from 'packages/auth/useAuth';
import { useFetch } from 'packages/network';
import { customerMemory } from 'packages/storage';
import { useEffect } from 'react';
import { getProWatchlist, ProWatchlistCategory, putProWatchlist } from './api';

const defaults = {
  [ProWatchlistCategory.SPOT]: ['BTC-IDR', 'ETH-IDR', 'SOL-IDR', 'DVQ-IDR'],
  [ProWatchlistCategory.PERPS]: ['BTCUSDT-PERP', 'ETHUSDT-PERP', 'SOLUSDT-PERP'],
};

/** The empty lists that were given the usual markets already: a write that fails is not tried again and again. */
const filled = customerMemory(() => new Set<ProWatchlistCategory>());

/** The markets that the customer follows in the Pro area: pairs, or futures. `save` replaces them all. */
export function useProWatchlist(category: ProWatchlistCategory) {
  const { isLoggedIn } = useAuth();
  const key = ['pro-watchlist', category];
  const get = useFetch(getProWatchlist);
  const put = useFetch(putProWatchlist);
  const list = useQuerySavedList(key, async () => (await get(category)).data.data.assets);
  const { mutate: save } = useMutateSavedList(key, (assets) => put(category, assets));

  const isEmpty = isLoggedIn && list.editable?.length === 0;
  useEffect(() => {
    if (!isEmpty || filled.current.has(category)) return;
    filled.current.add(category);
    save(defaults[category]);
  }, [isEmpty, category, save]);

  return { ...list, data: isLoggedIn ? list.data : defaults[category], save };
}
