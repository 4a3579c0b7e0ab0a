import type { ChartPoint } from 'modules/shared/charts/ChartPoint';
import { bn } from 'packages/utils/bn';
import { formatIDRAmount } from 'packages/utils/formatAmount';

/** `price` is what was asked for one token, as the exchange writes it. */
export type PricePoint = ChartPoint & { price: string };

export const toPoints = (prices: { date: number; price: string }[]): PricePoint[] =>
  prices.map(({ date, price }) => ({
    date: date * 1000,
    y: Number(price),
    price,
    marker: `Rp ${formatIDRAmount(price)}`,
  }));

/** The price under the finger, or that of the moment; undefined where nobody knows one. */
export function priceShown(price: string | undefined, points: PricePoint[], touched?: PricePoint): string | undefined {
  if (touched) return touched.price;
  return price !== undefined && bn(price).isZero() ? (points.at(-1)?.price ?? price) : price;
}

/** How the price has changed over the whole time frame, or until the point under the finger. */
export function changeShown(change: string | undefined, points: PricePoint[], touched?: PricePoint) {
  const first = bn(points[0]?.price ?? 0);
  // Out of nothing no part can have grown.
  const percent = touched
    ? !first.isZero() && bn(touched.price).minus(first).div(first).times(100)
    : change && bn(change);
  return percent ? { isUp: !percent.isNegative(), percentageDiff: percent.abs().toFixed() } : undefined;
}
