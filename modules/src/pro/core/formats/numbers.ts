import { bn, type Decimal } from 'packages/utils/bn';

type Amount = string | number | Decimal;

/** How many decimals a plain text has: 3 for "0.001". */
export const countDecimals = (text: string): number => text.split('.')[1]?.length ?? 0;

/** The next lower price or amount that a market takes. */
export function roundDownByTickSize(value: Amount, tickSize: Amount | undefined): Decimal {
  // A market that names no steps takes any amount.
  const tick = bn(tickSize ?? 0);
  return tick.gt(0) ? bn(value).idiv(tick).times(tick) : bn(value);
}

/** A price or an amount that the app works out itself, as its market takes it. */
export function roundToTickSize(value: Amount, tickSize: Amount | undefined): Decimal {
  const tick = bn(tickSize ?? 0);
  return tick.gt(0) ? bn(value).div(tick).dp(0, bn.ROUND_HALF_UP).times(tick) : bn(value);
}

/** One tick up or down; a price between two ticks goes to the next one. Below zero there is none. */
export function stepByTick(price: Decimal, direction: 1 | -1, tickSize: Amount | undefined): Decimal | undefined {
  const tick = bn(tickSize ?? 0).gt(0) ? bn(tickSize!) : bn(1);
  const below = roundDownByTickSize(price, tick);
  const next = direction > 0 ? below.plus(tick) : below.eq(price) ? price.minus(tick) : below;
  return next.gt(0) ? next : undefined;
}

const letters = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
] as const;

/** A large number in short: "1,99M". */
export function abbreviatedNumber(value: Amount, decimals = 0, rounding = bn.ROUND_DOWN): string {
  const number = bn(value);
  if (number.isZero()) return '0';
  if (number.isNegative()) return `- ${abbreviatedNumber(number.negated(), decimals, rounding)}`;
  const [unit, letter] = letters.find(([size]) => number.gte(size)) ?? [];
  if (unit) return number.div(unit).toFormat(decimals, rounding) + letter;
  return number.toFormat(number.lt(10) ? 6 : decimals);
}
