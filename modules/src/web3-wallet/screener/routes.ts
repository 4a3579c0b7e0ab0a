import type { W3WNetworkChoice, W3WScreenerToken } from 'modules/web3-wallet/core/public';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    W3WTokensTabScreen: { tab?: 'watchlist' | (string & {}) } | undefined;
    W3WScreenerSearchScreen: { initialBlockchain?: W3WNetworkChoice } | undefined;
    W3WScreenerWatchlistEditScreen: { data?: W3WScreenerToken[] } | undefined;
  }
}

export const routes = {
  W3WTokensTabScreen: { in: 'W3WMainScreen' },
  // Somebody may paste the key of another wallet into it.
  W3WScreenerSearchScreen: { in: 'W3WStack', privacy: 'secret', options: { headerShown: false, animation: 'fade' } },
  W3WScreenerWatchlistEditScreen: { in: 'W3WStack' },
} satisfies Routes;
