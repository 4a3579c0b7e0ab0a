/*
 * Writes changes and amounts of money as text with a sign, and picks a colour by the same sign.
 * Both formatters round first, then take the sign from the rounded number and the digits from its
 * absolute value, so a minus is never written twice.
 */
import { bn, type Decimal } from 'packages/utils/bn';

type Amount = string | number | Decimal;

export const getPercentageColor = (value: number) =>
  value > 0 ? 'inkSuccess' : value < 0 ? 'inkDanger' : 'inkTertiary';

export const getPnlPlusMinusSign = (value: Decimal): '' | '+' | '-' => (value.gt(0) ? '+' : value.lt(0) ? '-' : '');

/** A change of 0.0123 as "+1,23%", with its colour. */
export function getPercentageConfig({ changes, withSymbol = true }: { changes: Amount; withSymbol?: boolean }) {
  // Sign and colour are those of what is written.
  const percent = bn(changes).times(100).dp(2, bn.ROUND_HALF_UP);
  // For -0.00004 the percentage is -0.004, which rounds to zero: "0,00%", without a sign and in
  // `inkTertiary`.
  const text = percent.abs().toFormat(2);
  return {
    color: getPercentageColor(percent.toNumber()),
    percentage: `${withSymbol ? getPnlPlusMinusSign(percent) : ''}${text}%`,
  } as const;
}

/** "-USDT 12,50" */
export function formatSignedCurrency({ currency, value }: { currency: string; value: Amount }): string {
  // No rounding mode is given, so the default of `bn` applies, unlike for percentages.
  const amount = bn(value).dp(2);
  return `${getPnlPlusMinusSign(amount)}${currency} ${amount.abs().toFormat(2)}`;
}
