import type { SupportedCurrency } from 'modules/coins/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

type TradeStart = {
  /** Links may bring any text. */
  currencyGroup: string;
  /** Where the customer came from. */
  source?: string;
};

type TradeSide = {
  amount: string;
  totalAmountDecimal: string;
  /** Only the rupiah side has these. */
  taxAmount?: string;
  taxPercentage?: string;
  bourseFee?: { amount: string; name: string };
};
/** The exchange's locked price; it goes back unchanged when the customer confirms. */
export type TradeQuote = { finalPrice: string; debit: TradeSide; credit: TradeSide };

type TradeWallets = { fromWallet: SupportedCurrency; toWallet: SupportedCurrency };
type TradeToConfirm = TradeWallets & { trade: TradeQuote; source?: string };
/** `amount` is text for people: coins bought or sold. */
type TradeResult = TradeWallets & { amount: string };
type PlacedTrade = TradeResult & {
  /** Where the history tells of it; the exchange may have left it out. */
  transactionId?: string;
  transactionType: 'BUY' | 'SELL';
};

type LimitOrderSide = 'buy' | 'sell';
type LimitOrderStart = {
  currencyGroup?: string;
  /** "buy" or "sell"; links may bring any text. */
  tradeType: string;
  /** After a reload it comes as text. */
  isEditOrder?: boolean | string;
  orderId?: string;
  targetPrice?: string;
  /** Rupiah with tax where the customer buys, coins where they sell. */
  amount?: string;
};
type LimitOrderToConfirm = {
  currencyGroup: string;
  tradeType: LimitOrderSide;
  isEditOrder: boolean;
  orderId?: string;
  orderAmount: string;
  /** "IDR" or the coin: what `orderAmount` counts. */
  orderCurrency: string;
  targetPrice: string;
};
type OpenLimitOrder = {
  orderId: string;
  type: LimitOrderSide;
  currencyGroup: string;
  amount: string;
  targetPrice: string;
  quoteAmountWithTax: string;
  quoteAmountWithoutTax: string;
  taxAmount: string;
  createdAt: string;
};

declare module 'packages/navigation/routes' {
  interface RouteParams {
    BuyTradeConfirmationScreen: TradeToConfirm;
    BuyTradeScreen: TradeStart;
    BuyTradeSuccessScreen: TradeResult;
    LimitOrderConfirmationScreen: LimitOrderToConfirm;
    LimitOrderHistoryScreen: OpenLimitOrder;
    LimitTradeScreen: LimitOrderStart;
    SellTradeConfirmationScreen: TradeToConfirm;
    SellTradeScreen: TradeStart;
    SellTradeSuccessScreen: TradeResult;
    TradingHistoryTransactionScreen: { currencyGroup: string };
    TradingPendingScreen: PlacedTrade;
    TradingTransitionScreen: PlacedTrade;
  }
}

const withoutHeader = { headerShown: false };

export const routes = {
  BuyTradeConfirmationScreen: { in: 'MainStack', screen: lazy(() => import('./instant/TradeConfirmationScreen')) },
  BuyTradeScreen: { in: 'MainStack', screen: lazy(() => import('./instant/TradeScreen')), options: withoutHeader },
  BuyTradeSuccessScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./outcome/TradeSuccessScreen')),
    options: withoutHeader,
  },
  LimitOrderConfirmationScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./limitOrder/order/LimitOrderConfirmationScreen')),
  },
  LimitOrderHistoryScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./limitOrder/order/LimitOrderHistoryScreen')),
  },
  LimitTradeScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./limitOrder/entry/LimitTradeScreen')),
    options: withoutHeader,
  },
  SellTradeConfirmationScreen: { in: 'MainStack', screen: lazy(() => import('./instant/TradeConfirmationScreen')) },
  SellTradeScreen: { in: 'MainStack', screen: lazy(() => import('./instant/TradeScreen')), options: withoutHeader },
  SellTradeSuccessScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./outcome/TradeSuccessScreen')),
    options: withoutHeader,
  },
  TradingHistoryTransactionScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./history/TradingHistoryTransactionScreen')),
  },
  TradingPendingScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./outcome/TradingPendingScreen')),
    options: withoutHeader,
  },
  TradingTransitionScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./outcome/TradingTransitionScreen')),
    options: withoutHeader,
  },
} satisfies Routes;
