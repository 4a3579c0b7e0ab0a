import { bn } from 'packages/utils/bn';

export type DepthPoint = { x: number; y: number };
type Curves = { asks: DepthPoint[]; bids: DepthPoint[] };

const LABELS = 5;

/** Evenly from the first value to the last. */
const steps = (from: number, to: number) =>
  Array.from({ length: LABELS }, (_, step) => from + ((to - from) * step) / (LABELS - 1));

/** What the axes of the chart reach to, and what stands on them. */
export function depthScale({ asks, bids }: Curves, priceDecimals: number, amountDecimals: number) {
  const prices = [...bids, ...asks].map(({ x }) => x);
  const [left, right] = [Math.min(...prices), Math.max(...prices)];
  const top = Math.max(asks.at(-1)?.y ?? 0, bids[0]?.y ?? 0);
  // Four digits tell steps apart; more only take room.
  const decimals = Math.min(amountDecimals, Math.max(0, 3 - Math.floor(Math.log10(top || 1))));
  return {
    left,
    right,
    top,
    prices: steps(left, right).map((price) => bn(price).dp(priceDecimals).toFormat()),
    amounts: steps(0, top).map((amount) => bn(amount).dp(decimals).toFormat()),
  };
}

/** How far from the left a price lies, from 0 to 1; one outside of the chart at the nearer end. */
export const placeOf = (price: number, { left, right }: { left: number; right: number }): number =>
  Math.min(1, Math.max(0, (price - left) / (right - left || 1)));

type Size = { width: number; height: number };

/** A line that runs level to the next price, and only there up or down. */
export function steppedLine(
  points: DepthPoint[],
  scale: { left: number; right: number; top: number },
  size: Size,
): string {
  const toX = ({ x }: DepthPoint) => (((x - scale.left) / (scale.right - scale.left || 1)) * size.width).toFixed(1);
  const toY = ({ y }: DepthPoint) => (size.height * (1 - Math.max(0, y) / (scale.top || 1))).toFixed(1);
  const [first, ...others] = points;
  return first ? `M${toX(first)} ${toY(first)}${others.map((point) => `H${toX(point)}V${toY(point)}`).join('')}` : '';
}
