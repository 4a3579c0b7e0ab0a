import { bn, type Decimal } from 'packages/utils/bn';

/** Whole rupiah for amounts that needn't be, so that they still add up: what one line loses, the next one gets. */
export function inWholeRupiah(amounts: (string | number)[]): Decimal[] {
  let sum = bn(0);
  return amounts.map((amount) => {
    const before = sum.dp(0);
    sum = sum.plus(amount);
    return sum.dp(0).minus(before);
  });
}
