import { amount, type Formed, maybe, number, oneOf, text } from 'packages/network/form';
import { K_OPEN_ORDER_STATUS_PARTIALLY_FILLED, K_OPEN_ORDER_STATUS_PLACED, K_ORDER_TYPE_LIMIT } from '../constants';
import { isTriggerOrder } from '../perps/orders';

const order = {
  order_id: text,
  /** The id that the app gave it. */
  client_order_id: maybe(text),
  symbol: text,
  side: oneOf('BUY', 'SELL'),
  type: text,
  /** Absent where the market makes it. */
  price: maybe(amount),
  /** Absent where a value was named instead. */
  size: maybe(amount),
  /** What has been filled, what that came to, and the average price. */
  cum_size: maybe(amount),
  cum_value: maybe(amount),
  cum_price: maybe(amount),
  exec_inst: maybe(text),
  time_in_force: maybe(text),
  status: text,
  /** In milliseconds. */
  created_at: number,
  updated_at: maybe(number),
};

/** A spot order, as the exchange names its fields. */
export const spotOrder = {
  ...order,
  /** What is to be spent, where no size was named. */
  notional: maybe(amount),
};
export type SpotOrder = Formed<typeof spotOrder>;

/** The same of futures. */
export const perpsOrder = {
  ...order,
  /** Joins an order with its take profit and stop loss. */
  client_order_link_id: maybe(text),
  trigger_price: maybe(amount),
};
export type PerpsOrder = Formed<typeof perpsOrder>;

type Order = { order_id: string; type: string; status: string };

const isWaiting = ({ status }: Order) =>
  status === K_OPEN_ORDER_STATUS_PLACED || status === K_OPEN_ORDER_STATUS_PARTIALLY_FILLED;

/** A changed order keeps its place, and a new one comes first. */
function merge<Kind extends Order>(orders: Kind[], changes: Kind[], change = (_: Kind, order: Kind) => order): Kind[] {
  const merged = [...orders];
  for (const order of changes) {
    const place = merged.findIndex(({ order_id }) => order_id === order.order_id);
    if (place < 0) merged.unshift(order);
    else merged[place] = change(merged[place]!, order);
  }
  return merged;
}

/** What is no longer open leaves. */
export const mergeOpenOrders = (orders: SpotOrder[], changes: SpotOrder[]): SpotOrder[] =>
  merge(orders, changes).filter((order) => isWaiting(order) && order.type === K_ORDER_TYPE_LIMIT);

/** The same of futures, where orders also wait for a price. What joins them is told only once. */
export const mergePerpsOrders = (orders: PerpsOrder[], changes: PerpsOrder[]): PerpsOrder[] =>
  merge(orders, changes, (known, { client_order_link_id: _, ...order }) => ({
    ...order,
    client_order_link_id: known.client_order_link_id,
  })).filter((order) => isWaiting(order) && (order.type === K_ORDER_TYPE_LIMIT || isTriggerOrder(order.type)));
