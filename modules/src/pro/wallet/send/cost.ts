import { bn, type Decimal } from 'packages/utils/bn';

/** What a way out of the Pro wallet takes. */
export type Terms = {
  networkFee: Decimal;
  /** For rupiah, which leave as a token: in per cent of what arrives. */
  conversion: Decimal;
  /** How many decimals the exchange takes in an amount. */
  decimals: number;
};

/** As long as no way is chosen, and to another customer. */
export const free = (decimals: number): Terms => ({ networkFee: bn(0), conversion: bn(0), decimals });

/** What leaves the wallet so that an amount arrives. */
export function costOf(amount: Decimal, { networkFee, conversion, decimals }: Terms) {
  // Up to the next unit: a fraction less, and the exchange would take it out of what arrives.
  const conversionFee = amount.times(conversion).div(100).dp(decimals, bn.ROUND_UP);
  return { conversionFee, total: amount.plus(networkFee).plus(conversionFee) };
}

/** The most that can arrive out of a balance, which has to hold the fees as well. */
export function mostOf(balance: Decimal, { networkFee, conversion, decimals }: Terms): Decimal {
  const most = balance.minus(networkFee).times(100).div(conversion.plus(100)).dp(decimals);
  return most.gt(0) ? most : bn(0);
}
