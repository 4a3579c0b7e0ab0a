import { bn, type Decimal } from './bn';

/**
 * An amount reaches the app in three forms, and each misread as another is wrong by powers of ten. So each has one
 * reader, and what is no number reads as nothing, never as 0: a screen then says that the figure is not known.
 */
type Wire = string | number | null | undefined;

const known = (value: Decimal): Decimal | undefined => (value.isFinite() ? value : undefined);
const isText = (value: Wire) => value !== null && value !== undefined && value !== '';

/** A server's decimal text in the currency's own unit: "1500000.50" is one and a half million. */
export const readDecimalText = (text: Wire): Decimal | undefined => (isText(text) ? known(bn(text!)) : undefined);

/** A server's whole number of smallest units: "50000000" with 8 decimals is 0.5. */
export const readSmallestUnits = (units: Wire, decimals = 0): Decimal | undefined =>
  readDecimalText(units)?.shiftedBy(-decimals);

/** What an amount screen keeps while a customer types, "1 234 567.89"; nothing typed yet is 0. */
export const readTypedAmount = (entry = ''): Decimal => known(bn(entry.replaceAll(' ', '') || 0)) ?? bn(0);

/** The way back to the exchange: 0.5 with 8 decimals is "50000000". What is smaller than the smallest unit falls away. */
export const toSmallestUnits = (amount: Decimal, decimals: number): string =>
  amount.shiftedBy(decimals).dp(0, bn.ROUND_DOWN).toFixed();
