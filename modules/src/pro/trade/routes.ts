import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    ProTradeStack: object | undefined;
    ProTradeScreen: object | undefined;
    HistoryScreen: object | undefined;
    OrderHistoryFilterScreen: object | undefined;
    OrderScreen: object | undefined;
    ProOrderDetailScreen: object | undefined;
    SendReceiveDetailScreen: object | undefined;
    SendReceiveFilterScreen: object | undefined;
    SpotFullscreenChartScreen: object | undefined;
    TradingHistoryFilterScreen: object | undefined;
    TransferDetailScreen: object | undefined;
    TransferFilterScreen: object | undefined;
  }
}

export const routes = {
  ProTradeStack: { in: 'ProMainScreen' },
  ProTradeScreen: { in: 'ProTradeStack' },
  HistoryScreen: { in: 'ProStack' },
  OrderHistoryFilterScreen: { in: 'ProStack' },
  OrderScreen: { in: 'ProStack' },
  ProOrderDetailScreen: { in: 'ProStack' },
  SendReceiveDetailScreen: { in: 'ProStack' },
  SendReceiveFilterScreen: { in: 'ProStack' },
  SpotFullscreenChartScreen: { in: 'ProStack' },
  TradingHistoryFilterScreen: { in: 'ProStack' },
  TransferDetailScreen: { in: 'ProStack' },
  TransferFilterScreen: { in: 'ProStack' },
} satisfies Routes;
