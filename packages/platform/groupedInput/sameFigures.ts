const isDigit = (char = '') => /^\d$/.test(char);
const countDigits = (text: string) => text.replace(/\D/g, '').length;

const wholeFigures = (text: string) => text.replace(/\D/g, '').replace(/^0+/, '');

/**
 * Keyboards have "." or "," as their decimal key; written anew, the mark is always a comma. A "." may also be a group's: the
 * decimal mark is the one behind the figures that were written before the comma.
 */
function endOfWhole(text: string, written: string): number {
  const comma = text.indexOf(',');
  if (comma >= 0) return comma;
  const writtenComma = written.indexOf(',');
  if (writtenComma < 0) return text.length;
  const whole = wholeFigures(written.slice(0, writtenComma));
  const points = [...text.matchAll(/\./g)].map(({ index }) => index);
  return points.find((at) => wholeFigures(text.slice(0, at)) === whole) ?? points.at(-1) ?? text.length;
}

/**
 * Where a place of a text lies once its figures are written anew, in other groups and perhaps with fewer decimals. Beside a
 * group's mark it lies before it, so that the back key meets a digit.
 */
export function placeIn(written: string, text: string, place: number): number {
  const mark = endOfWhole(text, written);
  const writtenMark = endOfWhole(written, written);
  if (place > mark) return Math.min(writtenMark + 1 + countDigits(text.slice(mark, place)), written.length);
  const behind = countDigits(text.slice(place, mark));
  const first = Math.max(written.search(/\d/), 0);
  let at = writtenMark;
  while (at > first && countDigits(written.slice(at, writtenMark)) < behind) at -= 1;
  return behind && at > first && !isDigit(written[at - 1]) ? at - 1 : at;
}

/** Whether one key makes one text of the other. */
function isKeyBetween(before: string, after: string): boolean {
  const [shorter, longer] = after.length > before.length ? [before, after] : [after, before];
  let place = 0;
  while (place < shorter.length && shorter[place] === longer[place]) place += 1;
  return longer.length === shorter.length + 1 && shorter.slice(place) === longer.slice(place + 1);
}

/** What a field holds after it was edited. */
export type Edit = { typed: string; caret: number };

/** An edit, and what was then written into the field. */
export type Rewriting = Edit & { written: string };

/**
 * The text that the next key would have made of what was written, if it came too soon for that and met what was typed:
 * "1.00000" for "10.000" is "10.0000". Any other edit is what it is.
 */
export function afterRewriting({ typed, caret, written }: Rewriting, text: string): string {
  if (text === written || isKeyBetween(written, text)) return text;
  const before = typed.slice(0, caret);
  const behind = typed.slice(caret);
  const at = placeIn(written, typed, caret);
  const added = text.charAt(caret);
  if (text === before + added + behind) return written.slice(0, at) + added + written.slice(at);
  if (text !== before.slice(0, -1) + behind) return text;
  // A group's mark that is deleted comes back.
  const isGroupMark = !isDigit(before.at(-1)) && written[at - 1] !== ',';
  return isGroupMark ? written : written.slice(0, at - 1) + written.slice(at);
}
