/*
 * Registers the screens of the market screener with the navigation: which parent each stands in,
 * what parameters it takes and how it is loaded. The imports sit inside functions, so reading this
 * table doesn't load the screens themselves.
 */
import type { W3WNetworkChoice } from 'modules/web3-wallet/core/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    /**
     * The (string & {}) admits any string while editors still suggest 'watchlist'; a plain string
     * would swallow the literal.
     */
    W3WTokensTabScreen: { tab?: 'watchlist' | (string & {}) } | undefined;
    W3WScreenerSearchScreen: { initialBlockchain?: W3WNetworkChoice } | undefined;
    W3WScreenerWatchlistEditScreen: undefined;
  }
}

export const routes = {
  W3WTokensTabScreen: { in: 'W3WMainScreen', screen: lazy(() => import('./W3WTokensScreen')) },
  // Somebody may paste the key of another wallet into it.
  W3WScreenerSearchScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./search/W3WScreenerSearchScreen')),
    privacy: 'secret',
    options: { headerShown: false, animation: 'fade' },
  },
  W3WScreenerWatchlistEditScreen: {
    in: 'W3WStack',
    isForWallet: true,
    screen: lazy(() => import('./watchlist/W3WScreenerWatchlistEditScreen')),
  },
} satisfies Routes;
