import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    PerpsTradeStack: object | undefined;
    PerpsTradeScreen: object | undefined;
    PerpsFullscreenChartScreen: object | undefined;
    PerpsTradePreferencesScreen: object | undefined;
  }
}

export const routes = {
  PerpsTradeStack: { in: 'ProMainScreen' },
  PerpsTradeScreen: { in: 'PerpsTradeStack' },
  PerpsFullscreenChartScreen: { in: 'ProStack' },
  PerpsTradePreferencesScreen: { in: 'ProStack' },
} satisfies Routes;
