/** A customer's open orders on one side of a market. */
export type OpenSide = { quantity: number; cost: number };

type Exposure = {
  /** The size of the position; below zero for a short one. */
  size: number;
  buys: OpenSide;
  sells: OpenSide;
  initialMargin: number;
  takerFee: number;
};

/** How much of so many open orders would make a position larger. */
const growthOf = (position: number, open: number) => (position < 0 ? Math.max(0, position + open) : open);

const costOf = ({ quantity, cost }: OpenSide, growth: number) => (quantity ? (cost / quantity) * growth : 0);

/** What has to lie ready for open orders: the market may fill all sales first, or all purchases. */
export function orderMargin({ size, buys, sells, initialMargin, takerFee }: Exposure): number {
  const salesFirst =
    costOf(buys, growthOf(size - sells.quantity, buys.quantity)) + costOf(sells, growthOf(-size, sells.quantity));
  const purchasesFirst =
    costOf(buys, growthOf(size, buys.quantity)) + costOf(sells, growthOf(-size - buys.quantity, sells.quantity));
  const cost = Math.max(salesFirst, purchasesFirst);
  return cost * initialMargin + takerFee * (2 * cost + cost * initialMargin);
}
