// The same bytes come as Base64, as base58 and in hexadecimal digits. What can't be read is undefined, never something else.

const LETTERS = '123456789ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz';
/** Longer than all that a wallet signs. Reading base58 takes the square of its length, and strangers send it. */
const LONGEST_BASE58 = 20_000;

const hexOf = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

export const toHex = (bytes: Uint8Array): string => `0x${hexOf(bytes)}`;

export function fromHex(text: string): Uint8Array | undefined {
  if (!/^0x([\da-f]{2})*$/i.test(text)) return undefined;
  return Uint8Array.from(text.slice(2).match(/../g) ?? [], (pair) => Number.parseInt(pair, 16));
}

export function toBase58(bytes: Uint8Array): string {
  let text = '';
  for (let rest = BigInt(`0x${hexOf(bytes) || '0'}`); rest; rest /= 58n) text = LETTERS[Number(rest % 58n)] + text;
  const zeros = bytes.findIndex((byte) => byte !== 0);
  return '1'.repeat(zeros < 0 ? bytes.length : zeros) + text;
}

export function fromBase58(text: string): Uint8Array | undefined {
  if (text.length > LONGEST_BASE58) return undefined;
  let value = 0n;
  for (const letter of text) {
    const place = LETTERS.indexOf(letter);
    if (place < 0) return undefined;
    value = value * 58n + BigInt(place);
  }
  const digits = value ? value.toString(16) : '';
  const zeros = /^1*/.exec(text)![0].length;
  return fromHex(`0x${'00'.repeat(zeros)}${digits.length % 2 ? '0' : ''}${digits}`);
}

export const toBase64 = (bytes: Uint8Array): string =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));

export function fromBase64(text: string): Uint8Array | undefined {
  if (text.length % 4 || !/^[A-Za-z\d+/]*={0,2}$/.test(text)) return undefined;
  return Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
}

/** Undefined for bytes that are no text. */
export function toText(bytes: Uint8Array): string | undefined {
  try {
    return decodeURIComponent(hexOf(bytes).replace(/../g, '%$&'));
  } catch {
    return undefined;
  }
}
