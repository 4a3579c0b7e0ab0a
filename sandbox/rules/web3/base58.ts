/**
 * Turns bytes into base58 text and back by way of one big integer. Leading zero bytes leave no
 * trace in that number, so both directions carry them separately, as leading 1s.
 */
const LETTERS = '123456789ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz';

/** As Solana writes its addresses. */
export function toBase58(bytes: Uint8Array): string {
  let rest = BigInt(`0x${Buffer.from(bytes).toString('hex') || '0'}`);
  let text = '';
  for (; rest; rest /= 58n) text = LETTERS[Number(rest % 58n)] + text;
  // The bytes 0, 0, 58 give "21" for the number and "11" before it: "1121".
  const zeros = bytes.findIndex((byte) => byte !== 0);
  return '1'.repeat(zeros < 0 ? bytes.length : zeros) + text;
}

/** Undefined for what is no such text. */
export function fromBase58(text: string): Uint8Array | undefined {
  let value = 0n;
  for (const letter of text) {
    const place = LETTERS.indexOf(letter);
    if (place < 0) return undefined;
    value = value * 58n + BigInt(place);
  }
  const digits = value ? value.toString(16) : '';
  const zeros = /^1*/.exec(text)![0].length;
  return Uint8Array.from(Buffer.from('00'.repeat(zeros) + (digits.length % 2 ? `0${digits}` : digits), 'hex'));
}
