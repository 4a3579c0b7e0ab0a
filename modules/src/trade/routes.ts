import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    BuyTradeConfirmationScreen: object | undefined;
    BuyTradeScreen: object | undefined;
    BuyTradeSuccessScreen: object | undefined;
    LimitOrderConfirmationScreen: object | undefined;
    LimitOrderHistoryScreen: object | undefined;
    LimitTradeScreen: object | undefined;
    SellTradeConfirmationScreen: object | undefined;
    SellTradeScreen: object | undefined;
    SellTradeSuccessScreen: object | undefined;
    TradingHistoryTransactionScreen: object | undefined;
    TradingPendingScreen: object | undefined;
    TradingTransitionScreen: object | undefined;
  }
}

export const routes = {
  BuyTradeConfirmationScreen: { in: 'MainStack' },
  BuyTradeScreen: { in: 'MainStack' },
  BuyTradeSuccessScreen: { in: 'MainStack' },
  LimitOrderConfirmationScreen: { in: 'MainStack' },
  LimitOrderHistoryScreen: { in: 'MainStack' },
  LimitTradeScreen: { in: 'MainStack' },
  SellTradeConfirmationScreen: { in: 'MainStack' },
  SellTradeScreen: { in: 'MainStack' },
  SellTradeSuccessScreen: { in: 'MainStack' },
  TradingHistoryTransactionScreen: { in: 'MainStack' },
  TradingPendingScreen: { in: 'MainStack' },
  TradingTransitionScreen: { in: 'MainStack' },
} satisfies Routes;
