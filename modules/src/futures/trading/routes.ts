/*
 * Registers the perps trading screens with the app's navigation. The module declaration merges
 * their params into the shared RouteParams, and the route map gives each screen its parent and a
 * lazy import.
 */
import { K_TRACKING_PAGE_VIEW_TRADE_PERPS } from 'modules/pro/core/pageViews/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes, ScreenOf } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    PerpsTradeStack: ScreenOf<'PerpsTradeScreen'> | undefined;
    PerpsTradeScreen: { symbol?: string; type?: string } | undefined;
    /**
     * Here a symbol is required, while the trade screen can open without any params.
     */
    PerpsFullscreenChartScreen: { symbol: string };
    PerpsTradePreferencesScreen: undefined;
  }
}

/**
 * `satisfies` checks the map against Routes and still keeps its exact keys in the type.
 */
export const routes = {
  PerpsTradeStack: { in: 'ProMainScreen', screen: lazy(() => import('./PerpsTradeStack')) },
  PerpsTradeScreen: {
    in: 'PerpsTradeStack',
    screen: lazy(() => import('./PerpsTradeScreen')),
    trackEvent: K_TRACKING_PAGE_VIEW_TRADE_PERPS,
  },
  PerpsFullscreenChartScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./chart/PerpsFullscreenChartScreen')),
    options: { headerShown: false },
  },
  PerpsTradePreferencesScreen: {
    in: 'ProStack',
    screen: lazy(() => import('./preferences/PerpsTradePreferencesScreen')),
  },
} satisfies Routes;
