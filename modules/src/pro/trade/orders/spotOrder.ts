import {
  isWaiting,
  K_ORDER_SIDE_BUY,
  K_ORDER_TYPE_LIMIT,
  K_ORDER_TYPE_MARKET,
  mergeOrders,
  order,
} from 'modules/pro/core/public';
import type { Formed } from 'packages/network/form';
import { readDecimalText } from 'packages/utils/readAmount';

/** A customer's order, as the exchange names its fields. */
export const spotOrder = {
  ...order,
  /** What is to be spent, where no size was named. */
  notional: order.price,
};
export type SpotOrder = Formed<typeof spotOrder>;

/** Market orders are filled or gone at once. */
export const isOpen = (each: SpotOrder) => isWaiting(each) && each.type === K_ORDER_TYPE_LIMIT;

export const openOrdersIn = (orders: SpotOrder[]): SpotOrder[] =>
  orders.filter(isOpen).sort((one, other) => other.created_at - one.created_at);

/**
 * All open orders, as the exchange answers at `askedAt`, joined with what its stream has told: an order that was closed or
 * placed since then is newer than the answer.
 */
export function joinAnswer(known: SpotOrder[], answered: SpotOrder[], askedAt: number): SpotOrder[] {
  const ids = new Set(answered.map(({ order_id }) => order_id));
  const newer = known.filter((each) => ids.has(each.order_id) || (each.updated_at ?? 0) > askedAt);
  return mergeOrders(newer, answered);
}

type Filled = Pick<SpotOrder, 'side' | 'type' | 'size' | 'cum_size'>;

/** How much of an order is filled, from 0 to 1. Who names the money to spend has all of it as soon as there is something. */
export function filledShare({ side, type, size, cum_size }: Filled): number {
  const filled = readDecimalText(cum_size);
  if (!filled?.gt(0)) return 0;
  const ordered = readDecimalText(size);
  if ((type === K_ORDER_TYPE_MARKET && side === K_ORDER_SIDE_BUY) || !ordered?.gt(0)) return 1;
  return Math.min(1, filled.div(ordered).toNumber());
}
