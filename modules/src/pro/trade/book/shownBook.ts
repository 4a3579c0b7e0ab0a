import type { OrderbookLevel, OrderbookSnapshot } from 'modules/pro/core/public';
import { bn } from 'packages/utils/bn';

/** One price of the book as it stands there. */
export type ShownLevel = OrderbookLevel & {
  /** How much waits up to this price, in percent of what waits up to the last price that is shown. */
  depth: number;
};

const withDepth = (levels: OrderbookLevel[], most = 0): ShownLevel[] =>
  levels.map((level) => ({ ...level, depth: most > 0 ? (100 * level.totalBase) / most : 0 }));

/** So many places on each side, filled from the middle: without an order there a place stays empty, and no other moves. */
export function shownBook({ asks, bids }: Pick<OrderbookSnapshot, 'asks' | 'bids'>, places: number) {
  const nearestAsks = asks.slice(-places);
  const nearestBids = bids.slice(0, places);
  const free = (levels: OrderbookLevel[]) => Array<undefined>(places - levels.length).fill(undefined);
  return {
    asks: [...free(nearestAsks), ...withDepth(nearestAsks, nearestAsks[0]?.totalBase)],
    bids: [...withDepth(nearestBids, nearestBids.at(-1)?.totalBase), ...free(nearestBids)],
  };
}

const units = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
] as const;

/** An amount in the little room of the book, never more than there is: "1,23K". */
export function formatOrderbookQty(quantity: number, decimals: number): string {
  const [size, letter] = units.find(([unit]) => quantity >= unit) ?? [];
  return size ? bn(quantity).div(size).toFormat(2) + letter : bn(quantity).toFormat(decimals);
}
