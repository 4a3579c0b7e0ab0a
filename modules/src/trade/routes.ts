import type { SupportedCurrency } from 'modules/wallet/public';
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
type PlacedTrade = TradeResult & { transactionId: string; transactionType: 'BUY' | 'SELL' };

type LimitOrderSide = 'buy' | 'sell';
type LimitOrderStart = {
  currencyGroup?: string;
  /** "buy" or "sell"; links may bring any text. */
  tradeType: string;
  isEditOrder?: boolean;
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
