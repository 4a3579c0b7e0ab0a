import type { OrderbookLevel, OrderbookSnapshot } from './generateOrderBook';

type Point = { x: number; y: number };

/** Below the chart's floor, where a curve ends without a visible line. */
const FLOOR = -100;

const toPoints = (levels: OrderbookLevel[]): Point[] =>
  levels.map(({ price, totalBase }) => ({ x: price, y: totalBase })).sort((one, other) => one.x - other.x);

/** The two curves of a depth chart. They reach equally far from the middle, however far the orders do. */
export function generateDepthChartData({
  asks,
  bids,
  bestAsks,
  bestBids,
  decimalPlaces,
}: OrderbookSnapshot & { decimalPlaces: number }): { asks: Point[]; bids: Point[] } {
  const middle = ((bestBids?.price ?? 0) + (bestAsks?.price ?? 0)) / 2;
  const reach = [...asks, ...bids].reduce((most, { price }) => Math.max(most, Math.abs(price - middle)), 0);
  const round = (price: number) => Number(price.toFixed(decimalPlaces));

  const askPoints = toPoints(asks);
  const [bestAsk, worstAsk] = [askPoints[0], askPoints.at(-1)];
  const bidPoints = toPoints(bids);
  const [worstBid, bestBid] = [bidPoints[0], bidPoints.at(-1)];
  return {
    asks:
      bestAsk && worstAsk
        ? [{ x: bestAsk.x, y: FLOOR }, ...askPoints, { x: round(middle + reach), y: worstAsk.y }]
        : [],
    bids:
      worstBid && bestBid
        ? [{ x: round(middle - reach), y: worstBid.y }, ...bidPoints, { x: bestBid.x, y: FLOOR }]
        : [],
  };
}
