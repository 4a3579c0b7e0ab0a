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
