import { type Formed, maybe, text } from 'packages/network/form';
import { K_ORDER_TYPE_LIMIT } from '../constants';
import { isWaiting } from '../orderStatus';
import { mergeOrders, order } from '../orders';
import { isTriggerOrder } from './orders';

/** An order for a futures contract, as the exchange names its fields. */
export const perpsOrder = {
  ...order,
  /** Joins an order with its take profit and stop loss. */
  client_order_link_id: maybe(text),
  trigger_price: order.price,
  stop_price: order.price,
  avg_price: order.price,
};
export type PerpsOrder = Formed<typeof perpsOrder>;

/** Those that still wait for the market, or for a price. What joins them is told only once. */
export const mergePerpsOrders = (orders: PerpsOrder[], changes: PerpsOrder[]): PerpsOrder[] =>
  mergeOrders(orders, changes, (known, changed) => ({
    ...changed,
    client_order_link_id: known.client_order_link_id,
  })).filter((each) => isWaiting(each) && (each.type === K_ORDER_TYPE_LIMIT || isTriggerOrder(each.type)));
