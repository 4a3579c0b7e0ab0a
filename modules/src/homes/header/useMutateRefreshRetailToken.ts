import { useAuth } from 'packages/auth';
import { useFetch } from 'packages/network';
import { useCallback } from 'react';

const PERIOD_MS = 300_000;

const refreshToken = () => ({ method: 'POST', url: '/v3/user/token/refresh', showSnackbarOnError: false });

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
