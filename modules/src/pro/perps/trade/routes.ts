/*
 * Adds the perps trade screens' parameters to the shared route types and names the parent of each;
 * `satisfies Routes` checks that map without widening its inferred type.
 */
import type { Routes, ScreenOf } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    PerpsTradeStack: ScreenOf<'PerpsTradeScreen'> | undefined;
    PerpsTradeScreen: { symbol?: string; type?: string } | undefined;
    PerpsFullscreenChartScreen: { symbol: string };
    PerpsTradePreferencesScreen: undefined;
  }
}

export const routes = {
  PerpsTradeStack: { in: 'ProMainScreen' },
  PerpsTradeScreen: { in: 'PerpsTradeStack' },
  PerpsFullscreenChartScreen: { in: 'ProStack' },
  PerpsTradePreferencesScreen: { in: 'ProStack' },
} satisfies Routes;
