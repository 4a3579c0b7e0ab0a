import { fromShown, toShown } from 'modules/shared/amount/entryForm';
import { bn, type Decimal } from 'packages/utils/bn';

/** Sent, and recognised, as a permission without an end. */
export const K_W3W_SWAP_UNLIMITED_ALLOWANCE =
  '115792089237316195423570985008687907853269984665640564039457584007913129639935';

const SMALLEST = '0.00001';
const tiny = (prefix: string) => `< ${prefix}${bn(SMALLEST).toFormat()}`;

/** Above its limit an amount is divided, rounded to so many decimals, and gets a letter. */
type Step = [above: number, divideBy: number, places: number, letter: string];
const crypto: Step[] = [
  [1e9, 1e9, 1, 'B'],
  [1e7, 1e6, 1, 'M'],
  [1e6, 1e6, 2, 'M'],
  [1e3, 1, 2, ''],
  [Number(SMALLEST), 1, 5, ''],
];
const general: Step[] = [
  [1e12, 1e12, 2, 'T'],
  [1e9, 1e9, 2, 'B'],
  [1e6, 1e6, 2, 'M'],
  [1e3, 1e3, 2, 'K'],
  [1, 1, 2, ''],
  [Number(SMALLEST), 1, 5, ''],
];

function shorten(amount: string, prefix: string, steps: Step[]): string {
  const value = bn(amount);
  if (value.isZero()) return `${prefix}0`;
  const step = steps.find(([above]) => value.gt(above));
  if (!step) return tiny(prefix);
  const [, divideBy, places, letter] = step;
  return `${prefix}${value.div(divideBy).dp(places).toFormat()}${letter}`;
}

/** An amount of a token for a narrow place: "ETH 1,23", "5,55M". */
export const w3wFormatCryptoAmount = (amount = '0', symbol = '') => shorten(amount, symbol && `${symbol} `, crypto);

/** A figure of a market, with what stands before it: "$1,5K". */
export const w3wFormatGeneralAmount = (amount = '0', prefix = '') => shorten(amount, prefix, general);

/** What something costs is never less than one rupiah, nor less than it is. */
export const roundUpRupiahAmount = (value: Decimal): Decimal =>
  value.lt(1) ? bn(1) : value.integerValue(bn.ROUND_CEIL);

export const isAmountInfinite = (amount: string): boolean =>
  amount === K_W3W_SWAP_UNLIMITED_ALLOWANCE || bn(amount).gt(1e12);

export const decimalizeBalance = (amount: string, places = 8): string => bn(amount).dp(places).toFixed();

export const getNFTName = (name: string | undefined, tokenId: string): string => name || `#${tokenId}`;

/** An amount while it is typed or pasted: "Rp .5" is "0,5". A point within it parts thousands, one at an end decimals. */
export const sanitizeAmount = (typed: string): string =>
  toShown(fromShown(typed.replace(/[^\d.,]/g, '').replace(/^\.|\.$/g, ',')));
