/** What tells a futures order's place among the others, as the exchange names its fields. */
type FamilyMember = {
  type: string;
  client_order_id?: string | null;
  /** Joins an order with its take profit and stop loss. */
  client_order_link_id?: string | null;
};

const takeProfit = ['LIMIT_IF_TOUCHED', 'MARKET_IF_TOUCHED'];
const stop = ['STOP', 'STOP_LIMIT'];
const market = ['MARKET_IF_TOUCHED', 'STOP'];
const limit = ['LIMIT_IF_TOUCHED', 'STOP_LIMIT'];

type LinkId = FamilyMember['client_order_link_id'];

/** An order that waits for a price before it is placed. */
export const isTriggerOrder = (type: string) => takeProfit.includes(type) || stop.includes(type);
export const isTakeProfitTrigger = (type: string) => takeProfit.includes(type);
/** One that protects a position, or the order that opens it. */
export const isStopLossTrigger = (type: string, linkId: LinkId) => stop.includes(type) && Boolean(linkId);
/** One that stands for itself. */
export const isStopOrderTrigger = (type: string, linkId: LinkId) => stop.includes(type) && !linkId;
export const isMarketTriggerOrder = (type: string) => market.includes(type);
export const isLimitTriggerOrder = (type: string) => limit.includes(type);

/** Which way the price has to move for the order to be placed; nothing for one that doesn't wait. */
export function getTriggerPriceComparisonSymbol(kind: string, isBuy: boolean): '' | '>=' | '<=' {
  if (kind === 'TAKE_PROFIT') return isBuy ? '<=' : '>=';
  return kind === 'STOP_LOSS' || kind === 'STOP_ORDER' ? (isBuy ? '>=' : '<=') : '';
}

/** Tells of each order in a family what it is for. */
export function mapOpenOrdersWithTrigger<Order extends FamilyMember>(family: Order[]) {
  const triggers = family.filter(({ type }) => isTriggerOrder(type));
  return family.map((order) => ({
    ...order,
    isTrigger: isTriggerOrder(order.type),
    isTakeProfit: isTakeProfitTrigger(order.type),
    isStopLoss: isStopLossTrigger(order.type, order.client_order_link_id),
    isStopOrder: isStopOrderTrigger(order.type, order.client_order_link_id),
    isMarketOrderTrigger: isMarketTriggerOrder(order.type),
    isFirstTriggerInGroup: order === triggers[0],
    isLastTriggerInGroup: order === triggers.at(-1),
  }));
}

/** Puts each order's take profit and stop loss right behind it. */
export function groupAndMapOrders<Order extends FamilyMember>(orders: Order[]) {
  const families = new Map<unknown, Order[]>();
  for (const order of orders) {
    const key = order.client_order_link_id || order.client_order_id || order;
    families.set(key, [...(families.get(key) ?? []), order]);
  }
  return [...families.values()].flatMap((family) => {
    const triggers = family.filter(({ type }) => isTriggerOrder(type));
    return mapOpenOrdersWithTrigger([
      ...family.filter(({ type }) => !isTriggerOrder(type)).slice(0, 1),
      ...triggers.filter(({ type }) => isTakeProfitTrigger(type)),
      ...triggers.filter(({ type }) => !isTakeProfitTrigger(type)),
    ]);
  });
}
