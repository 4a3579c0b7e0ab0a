import { isTriggerOrder } from 'modules/pro/core/public';

/** Orders that wait for a price, the others, or all. */
export const orderKinds = [
  { id: 'ALL', title: 'pro.futures.open_orders.pill.all' },
  { id: 'ORDERS', title: 'pro.futures.open_orders.pill.orders' },
  { id: 'TRIGGERS', title: 'pro.futures.open_orders.pill.triggers' },
] as const;
export type OrderKind = (typeof orderKinds)[number]['id'];

export const isOfKind = (kind: OrderKind, type: string) =>
  kind === 'ALL' || isTriggerOrder(type) === (kind === 'TRIGGERS');

/** What is said where there is none of them. */
export const noneOfKind: Record<OrderKind, string> = {
  ALL: 'pro.trade.no_open_order.title',
  ORDERS: 'pro.trade.no_limit_order.title',
  TRIGGERS: 'pro.trade.no_trigger_order.title',
};
