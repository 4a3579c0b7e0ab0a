import { createHmac, randomInt } from 'node:crypto';

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
const STEP_MS = 30_000;

export const newAuthenticatorKey = () => Array.from({ length: 32 }, () => ALPHABET[randomInt(32)]).join('');

/** Keys are written in base 32: five bits a letter. */
function bytesOf(key: string): Buffer {
  const bits = [...key].map((letter) => ALPHABET.indexOf(letter).toString(2).padStart(5, '0')).join('');
  return Buffer.from((bits.match(/.{8}/g) ?? []).map((byte) => Number.parseInt(byte, 2)));
}

/** What an authenticator app shows for a key (RFC 6238: six digits, a new code every 30 seconds). */
export function authenticatorCode(key: string, time = Date.now()): string {
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(Math.floor(time / STEP_MS)));
  const digest = createHmac('sha1', bytesOf(key)).update(counter).digest();
  const number = digest.readUInt32BE(digest.at(-1)! & 15) & 0x7fffffff;
  return String(number % 1_000_000).padStart(6, '0');
}

/** A code counts a little longer than it shows, for clocks and fingers that are late. */
export const isAuthenticatorCode = (key: string | null, code: unknown, time: number) =>
  key !== null && [0, -STEP_MS, STEP_MS].some((late) => authenticatorCode(key, time + late) === code);
