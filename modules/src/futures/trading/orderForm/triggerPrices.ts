import { bn, type Decimal } from 'packages/utils/bn';

type Amount = Decimal | string;

/** Above zero where the price lies on the winning side. */
export const calculateEstimatedProfitPercentage = (price: Amount, entry: Amount, isLong: boolean): Decimal => {
  const gain = isLong ? bn(price).minus(entry) : bn(entry).minus(price);
  return gain.div(entry).times(100);
};

export const calculateEstimatedLossPercentage = (price: Amount, entry: Amount, isLong: boolean): Decimal =>
  calculateEstimatedProfitPercentage(price, entry, isLong).abs();

/** The price at which a position has gained so many per cent. */
export const calculateAdjustedPriceByIncreasePercentage = (base: Amount, percent: Amount, isLong: boolean): Decimal => {
  const change = bn(base).times(percent).div(100);
  return isLong ? bn(base).plus(change) : bn(base).minus(change);
};

/** The price at which it has lost them. */
export const calculateAdjustedPriceByDecreasePercentage = (base: Amount, percent: Amount, isLong: boolean): Decimal =>
  calculateAdjustedPriceByIncreasePercentage(base, percent, !isLong);

type Position = { availableMargin: Decimal; notional: Decimal; price: Decimal; side: 'BUY' | 'SELL' };

/** About where all of the margin would be lost. `notional` is the size in the coin. */
export function calculateEstimatedLiquidationPrice({ availableMargin, notional, price, side }: Position): Decimal {
  for (const [name, value] of Object.entries({ availableMargin, price })) {
    if (!value.isFinite() || value.lte(0)) throw new Error(`Invalid ${name}: must be a positive finite number.`);
  }
  const room = availableMargin.div(notional);
  return side === 'BUY' ? price.minus(room) : price.plus(room);
}

/**
 * What a confirmation names. `held` is the size of the position there, below zero for a short one: the margin has to last for
 * all that is held after the order. Nothing for an order that only makes it smaller, where it can't be worked out, and where no
 * price is low enough.
 */
export function liquidationPriceOf({ held, ...order }: Position & { held: number }): Decimal | undefined {
  const { notional: ordered, side } = order;
  const notional = ordered.plus(side === 'BUY' ? held : -held);
  if (notional.lte(0)) return undefined;
  try {
    const price = calculateEstimatedLiquidationPrice({ ...order, notional });
    return price.isFinite() && price.gt(0) ? price : undefined;
  } catch {
    return undefined;
  }
}
