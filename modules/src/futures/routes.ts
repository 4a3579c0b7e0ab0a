import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    FuturesScreen: object | undefined;
    PerpsDemoTradeScreen: object | undefined;
    PerpsHistoryFilterScreen: object | undefined;
    PerpsHistoryOrderDetailScreen: object | undefined;
    PerpsHistoryScreen: object | undefined;
    PerpsKYCIntroScreen: object | undefined;
    PerpsKYCMainScreen: object | undefined;
    PerpsKYCResultScreen: object | undefined;
  }
}

export const routes = {
  FuturesScreen: { in: 'MainScreen' },
  PerpsDemoTradeScreen: { in: 'ProStack' },
  PerpsHistoryFilterScreen: { in: 'ProStack' },
  PerpsHistoryOrderDetailScreen: { in: 'ProStack' },
  PerpsHistoryScreen: { in: 'ProStack' },
  PerpsKYCIntroScreen: { in: 'ProStack' },
  PerpsKYCMainScreen: { in: 'ProStack' },
  PerpsKYCResultScreen: { in: 'ProStack' },
} satisfies Routes;
