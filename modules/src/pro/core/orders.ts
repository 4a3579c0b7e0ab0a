import { amount, maybe, number, oneOf, text } from 'packages/network/form';
import { K_OPEN_ORDER_STATUS_PARTIALLY_FILLED, K_OPEN_ORDER_STATUS_PLACED } from './constants';

/** What orders of spot and of futures have in common, as the exchange names their fields. */
export const order = {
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

type Order = { order_id: string; status: string; updated_at?: number };

/** Whether an order can still be filled. */
export const isWaiting = ({ status }: Pick<Order, 'status'>) =>
  status === K_OPEN_ORDER_STATUS_PLACED || status === K_OPEN_ORDER_STATUS_PARTIALLY_FILLED;

/** Whatever tells the latest of an order holds, and what has ended doesn't come back. */
const isNews = (known: Order, told: Order) =>
  (isWaiting(known) || !isWaiting(told)) && (told.updated_at ?? 0) >= (known.updated_at ?? 0);

/** A changed order keeps its place, and a new one comes first. */
export function mergeOrders<Kind extends Order>(
  orders: Kind[],
  told: Kind[],
  change = (_known: Kind, changed: Kind) => changed,
): Kind[] {
  const merged = [...orders];
  for (const each of told) {
    const place = merged.findIndex(({ order_id }) => order_id === each.order_id);
    if (place < 0) merged.unshift(each);
    else if (isNews(merged[place]!, each)) merged[place] = change(merged[place]!, each);
  }
  return merged;
}
