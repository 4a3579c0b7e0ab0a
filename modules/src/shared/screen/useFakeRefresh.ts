import { useCallback, useState } from 'react';

const SHOWN_MS = 1000;

/** The spinner of pull to refresh: it turns for one second, however long the queries take that the screen asks again. */
export function useFakeRefresh() {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = useCallback(() => {
    setIsRefreshing(true);
    setTimeout(setIsRefreshing, SHOWN_MS, false);
  }, []);
  return { isRefreshing, refresh };
}
