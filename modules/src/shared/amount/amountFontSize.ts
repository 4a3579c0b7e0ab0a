/** Widths in the font of amounts, as shares of its size. Its digits are all equally wide. */
const DIGIT = 0.65;
const MARK = 0.23;
const LETTER = 0.7;

const textWidth = (text: string) =>
  [...text].reduce((width, sign) => width + (/\d/.test(sign) ? DIGIT : /[.,]/.test(sign) ? MARK : LETTER), 0);

/** An amount loses half a point with each character, and more where it would not fit beside its currency. */
export function amountFontSize(symbol: string, amount: string, room: number): number {
  return Math.min(32.5 - 0.5 * amount.length, room / (textWidth(symbol) + textWidth(amount)));
}
