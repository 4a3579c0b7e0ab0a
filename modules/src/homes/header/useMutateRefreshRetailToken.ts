import { useAuth } from 'packages/auth';
import { type SilentFetchConfig, useFetch } from 'packages/network';
import { useCallback } from 'react';

const PERIOD_MS = 300_000;

/** Nobody waits for it, so nobody hears of a failure: the next one may do. */
const refreshToken = (): SilentFetchConfig => ({ method: 'POST', url: '/v3/user/token/refresh', silent: true });

/**
 * Keeps the retail sign-in alive while the customer stays in the Pro area. The returned function starts the refreshing
 * and answers with what ends it; a guest has nothing to refresh. The pipeline itself takes over the new token.
 */
export function useMutateRefreshRetailToken(): () => (() => void) | undefined {
  const { isLoggedIn } = useAuth();
  const refresh = useFetch(refreshToken);
  return useCallback(() => {
    if (!isLoggedIn) return undefined;
    const timer = setInterval(() => void refresh().catch(() => {}), PERIOD_MS);
    return () => clearInterval(timer);
  }, [isLoggedIn, refresh]);
}
