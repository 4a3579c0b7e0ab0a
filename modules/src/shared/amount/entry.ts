import { bn, type Decimal } from 'packages/utils/bn';
import { fromShown, parse, toEntry, toShown } from './entryForm';

const MAXIMUM_INTEGER_DIGITS = 15;

/** Whether an amount may be this long. A key that would make it longer is refused, and the field shakes. */
export function hasRoom(text: string, maximumDecimals = 32): boolean {
  const { value, decimal } = parse(text);
  return value.length <= MAXIMUM_INTEGER_DIGITS && decimal.length <= maximumDecimals;
}

const change = (amount: string, wanted: string, maximumDecimals?: number) =>
  toEntry(hasRoom(wanted, maximumDecimals) ? wanted : amount, maximumDecimals);

/** The amount after a key of the keypad. All functions here take and give the entry form. */
export const pressKey = (amount: string, key: string, maximumDecimals?: number) =>
  change(amount, toEntry(amount, maximumDecimals) + key, maximumDecimals);

/** The amount after the back key. */
export const deleteLast = (amount: string, maximumDecimals?: number) =>
  toEntry(toEntry(amount, maximumDecimals).slice(0, -1), maximumDecimals);

/** A share of a balance, and never a fraction more. */
export const shareOf = (balance: Decimal | string, fraction: number, maximumDecimals = 32) =>
  toEntry(bn(balance).times(fraction).dp(maximumDecimals, bn.ROUND_DOWN).toFixed(), maximumDecimals);

/**
 * The amount after the text of the field itself was edited, by a keyboard or by pasting. An edit that could mean two
 * numbers is refused: the amount stays as it was.
 */
export function readTyped(amount: string, typed: string, maximumDecimals?: number): string {
  const shown = toShown(amount, maximumDecimals);
  return change(amount, afterKey(shown, typed) ?? afterPaste(shown, typed, maximumDecimals) ?? amount, maximumDecimals);
}

/** Whether that edit is refused because the pasted number has no place there, or could mean two. */
export function isPasteRefused(amount: string, typed: string, maximumDecimals?: number): boolean {
  const shown = toShown(amount, maximumDecimals);
  return afterKey(shown, typed) === undefined && afterPaste(shown, typed, maximumDecimals) === undefined;
}

/** What an edit took out of a text and what it put in. */
function difference(before: string, after: string) {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start += 1;
  let end = 0;
  while (end < shorter - start && before.at(-1 - end) === after.at(-1 - end)) end += 1;
  return { start, removed: before.slice(start, before.length - end), added: after.slice(start, after.length - end) };
}

/** One character more or less than was shown. */
function afterKey(shown: string, typed: string): string | undefined {
  const { start, removed, added } = difference(shown, typed);
  // A separator typed over everything.
  if (/^[.,]$/.test(typed)) return '.';
  if (removed.length + added.length !== 1) return undefined;
  if (removed || /\d/.test(added)) return fromShown(typed);
  // Keyboards have "." or "," as their decimal key, by region.
  if (!/[.,]/.test(added) || shown.includes(',')) return fromShown(shown);
  return [typed.slice(0, start), typed.slice(start + 1)].map(fromShown).join('.');
}

// Before the number stand the field's own "0" or a currency, behind it a currency; "5 jt" is five million.
const written = /^0*(?:[A-Za-z]+\.?\s?)?([\d.,]+?)(?:,-)?(?:\s?(?!RIBU|JUTA)[A-Z]{3,5})?$/;
const isNumber = (text: string) => /\d/.test(text) && /^([1-9]\d{0,2}(\.\d{3})+|\d*)(,\d*)?$/.test(text);

const swapMarks = (text: string) => text.replace(/[.,]/g, (mark) => (mark === '.' ? ',' : '.'));

/**
 * Amounts are pasted as this app shows them, "Rp1.250.000,5", or as others do, "1250000.5" and "1,250,000.5". "1.250" may
 * be either, unless the currency has too few decimals for one of them.
 */
function afterPaste(shown: string, typed: string, maximumDecimals?: number): string | undefined {
  if (!typed) return '0';
  const ungrouped = typed.trim().replace(/\s(?=\d{3}(?!\d))/g, '');
  const text = written.exec(ungrouped)?.[1] ?? '';
  const { removed, added } = difference(shown, typed);
  const hasNewMark = /[.,]/.test(added);
  const isAllNew = shown === '0' || removed === shown || (removed !== '' && hasNewMark);
  // Behind what was shown ".211" may be thousands or decimals.
  if (!isAllNew && hasNewMark && maximumDecimals !== 0 && /^\d+\.\d{3}$/.test(text)) return undefined;

  const amountsOf = (texts: string[]) => {
    const amounts = texts
      // Rupiah are often written with cents that they do not have.
      .map((some) => fromShown(some).replace(/\.00$/, ''))
      .filter((some) => hasRoom(some, maximumDecimals));
    return new Set(amounts.map((some) => bn(some).toFixed()));
  };
  const asShown = [text].filter(isNumber);
  // Digits put among those shown, or taken from them, leave the marks around them as they were.
  if (removed !== shown && /^\d*$/.test(added)) asShown.push(typed);
  const [only, ...others] = amountsOf([...asShown, ...[swapMarks(text)].filter(isNumber)]);
  // The other meaning of its marks always speaks against an edit, and for one only where all of the text is new.
  const isSure = isAllNew || (only !== undefined && amountsOf(asShown).has(only));
  return others.length || !isSure ? undefined : only;
}
