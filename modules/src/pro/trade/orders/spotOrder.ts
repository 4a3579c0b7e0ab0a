import {
  countDecimalsFromSymbolReference,
  isWaiting,
  K_ORDER_TYPE_LIMIT,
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

/** A quotient, which the exchange gives with more decimals than any price has. */
export const averagePriceOf = ({ symbol, cum_price }: Pick<SpotOrder, 'symbol' | 'cum_price'>): string | undefined =>
  readDecimalText(cum_price)?.dp(countDecimalsFromSymbolReference(symbol, true)).toFixed();
