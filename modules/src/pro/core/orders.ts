import { amount, maybe, number, oneOf, text } from 'packages/network/form';
import { isWaiting, ORDER_REJECTED } from './orderStatus';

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

/** What was refused is told in an answer as well, as the order did arrive. */
type Told = { data?: unknown; message?: string; reason?: string };

/** No text, no page of somebody else's and no empty record: only the exchange's own answer says no. */
export function orderRefusalIn(body: unknown): string | undefined {
  if (typeof body !== 'object' || body === null) return undefined;
  const { data, message, reason } = body as Told;
  if (!data && !message && !reason) return undefined;
  return message === 'SUCCESS' ? undefined : reason || ORDER_REJECTED;
}

/** An answer to a cancel says nothing but why there was none. */
export const cancelRefusalIn = (body: unknown) => (body as Told | undefined)?.reason || undefined;
