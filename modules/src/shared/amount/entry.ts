import { bn, type Decimal } from 'packages/utils/bn';
import { amountOf, format, formatWithPeriodAndComma, parse, unformatPeriodAndComma } from './format';

const MAXIMUM_INTEGER_DIGITS = 15;

/** Whether an amount may be this long. A key that would make it longer is refused, and the field shakes. */
export function hasRoom(text: string, maximumDecimals = 32): boolean {
  const { value, decimal } = parse(text);
  return value.length <= MAXIMUM_INTEGER_DIGITS && decimal.length <= maximumDecimals;
}

const change = (amount: string, wanted: string, maximumDecimals?: number) =>
  format(hasRoom(wanted, maximumDecimals) ? wanted : amount, maximumDecimals);

/** The amount after a key of the keypad. All functions here take and give the entry form. */
export const pressKey = (amount: string, key: string, maximumDecimals?: number) =>
  change(amount, amount + key, maximumDecimals);

/** The amount after the back key. */
export const deleteLast = (amount: string, maximumDecimals?: number) => format(amount.slice(0, -1), maximumDecimals);

/** A share of a balance, and never a fraction more. */
export const shareOf = (balance: Decimal | string, fraction: number, maximumDecimals = 32) =>
  format(bn(balance).times(fraction).dp(maximumDecimals, bn.ROUND_DOWN).toFixed(), maximumDecimals);

/**
 * The amount after the text of the field itself was edited, by a keyboard or by pasting. An edit that could mean two
 * numbers is refused: the amount stays as it was.
 */
export function readTyped(amount: string, typed: string, maximumDecimals?: number): string {
  const shown = formatWithPeriodAndComma(amount, maximumDecimals);
  return change(amount, afterKey(shown, typed) ?? afterPaste(shown, typed) ?? amount, maximumDecimals);
}

/** One character more or less than was shown. */
function afterKey(shown: string, typed: string): string | undefined {
  const isAdded = typed.length > shown.length;
  const [longer, shorter] = isAdded ? [typed, shown] : [shown, typed];
  let at = 0;
  while (at < shorter.length && longer[at] === shorter[at]) at += 1;
  if (longer.slice(0, at) + longer.slice(at + 1) !== shorter) return undefined;
  if (!isAdded || /\d/.test(typed[at]!)) return unformatPeriodAndComma(typed);
  // Keyboards have "." or "," as their decimal key, by region.
  if (!/[.,]/.test(typed[at]!) || shown.includes(',')) return unformatPeriodAndComma(shown);
  return [typed.slice(0, at), typed.slice(at + 1)].map(unformatPeriodAndComma).join('.');
}

// A currency may stand on either side, and the field's own "0" in front.
const written = /^0*(?:[a-z]+\.? ?)?([\d., ]*?)(?: ?[a-z]+)?$/i;
const withComma = /^([1-9]\d{0,2}(\.\d{3})+|\d*)(,\d*)?$/;
const withPoint = /^([1-9]\d{0,2}([, ]\d{3})+|\d*)(\.\d*)?$/;

/** Amounts are pasted as this app shows them, "Rp1.250.000,5", or as others do, "1250000.5" and "1,250,000.5". */
function afterPaste(shown: string, typed: string): string | undefined {
  const text = written.exec(typed)?.[1];
  if (text === undefined || (typed && !/\d/.test(typed))) return undefined;
  if (withComma.test(text)) return unformatPeriodAndComma(text);
  // "1.23456" may be "1.234" with two more digits: then the point still parts thousands.
  const [before, after] = [shown, text].map((some) => some.replace(/\D/g, '')) as [string, string];
  const isNew = amountOf(before).isZero() || !(before.startsWith(after) || after.startsWith(before));
  return isNew && withPoint.test(text) ? text.replace(/[, ]/g, '') : undefined;
}
