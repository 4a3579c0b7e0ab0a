export type {
  LimitOrderCalculation,
  LimitOrderHistorySummary,
  LimitOrderSide,
  OpenOrderConfig,
  RetailLimitOrder,
} from './limitOrder/api';
export { useMutateCancelAllOpenOrder, useMutateCancelSingleOpenOrder } from './limitOrder/cancel';
export {
  useQueryLimitOrderGlobalSummary,
  useQueryLimitOrderHistorySummary,
  useQueryOpenOrderConfig,
  useQueryOpenOrderList,
} from './limitOrder/queries';
export { OpenOrderRows } from './openOrders/OpenOrderRows';
export {
  getAmount,
  getAmountNumber,
  getExchangeValue,
  getInverseTradingType,
  getTransactionMeta,
  IDR_CURRENCY_META,
  isTrade,
} from './record/amounts';
export {
  getTradedCurrencyGroup,
  getTradingWalletNonIDR,
  getTransactionTradingDirection,
  getWalletByCurrency,
  type TradingDirection,
} from './record/direction';
export { decimalInputFormatter, replaceCommaWithDot, replaceDotWithComma } from './record/typedPrice';
