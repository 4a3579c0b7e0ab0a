import { bn, type Decimal } from 'packages/utils/bn';
import { formatIDRAmount } from 'packages/utils/formatAmount';
import { readTyped } from './entry';
import { fromShown, isHaveDecimal, parse, toEntry } from './entryForm';

/** Decimals of a price in rupiah by the length of what stands before them: from 1000 on it has none. */
const DECIMALS = [4, 2, 1];

/** How many decimals a price may have that begins with these digits. */
export const decimalsOfPrice = (whole: string): number => (whole === '0' ? 8 : (DECIMALS[whole.length - 1] ?? 0));

/** A price as its field holds it, in entry form: the larger it is, the fewer decimals it has. */
export const toPriceEntry = (price: Decimal | string): string =>
  toEntry(fromShown(formatIDRAmount(bn(price).toFixed())));

/** The price after the text of its field was edited, by a keyboard or by pasting. */
export function typePrice(price: string, typed: string): string {
  const next = readTyped(price, typed);
  const { value } = parse(next);
  const decimals = decimalsOfPrice(value);
  // Without the mark, the next digit typed behind it would make the price ten times as high.
  return decimals === 0 && isHaveDecimal(next) ? toEntry(`${value}.`) : toEntry(next, decimals);
}
