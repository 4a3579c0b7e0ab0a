import { bn, type Decimal } from 'packages/utils/bn';
import type { NewPriceAlert } from './api';

/** An alert waits for the price to come from the other side. */
export const typeOf = (target: Decimal, price: Decimal): NewPriceAlert['type'] =>
  target.gte(price) ? 'greater_than' : 'less_than';

/** From a hundredth of the price to a hundred times as much. */
export function isWithinReach(target: Decimal, price: Decimal): boolean {
  const ratio = target.div(price);
  return ratio.gte(0.01) && ratio.lte(100);
}

/** A price that is so many percent away. */
export const targetAt = (percent: number, price: Decimal): Decimal => price.times(bn(100).plus(percent)).div(100);
