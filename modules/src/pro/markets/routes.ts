/*
 * Registers the market, search and watchlist editing screens with lazily loaded code, and merges
 * their params into the shared route types.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    /**
     * `filterTab` is a plain string here, so the screen checks it against the known pills before
     * using it.
     */
    ProMarketScreen: { marketTab?: string; filterTab?: string } | undefined;
    ProMarketSearchScreen: undefined;
    ProEditWatchlistScreen: undefined;
  }
}

export const routes = {
  ProMarketScreen: { in: 'ProMainScreen', screen: lazy(() => import('./screens/ProMarketScreen')) },
  ProMarketSearchScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./search/ProMarketSearchScreen')),
    options: { headerShown: false },
  },
  ProEditWatchlistScreen: {
    in: 'ProStack',
    isForCustomers: true,
    screen: lazy(() => import('./watchlist/ProEditWatchlistScreen')),
  },
} satisfies Routes;
