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
