import { keccak_256 } from '@noble/hashes/sha3.js';

// How contracts are called, and what they answer. Everything is written in hexadecimal digits, words of 64 each.

export type Value = string | bigint | number | boolean | bigint[];

const WORD = 64;

export const keccak = (bytes: Uint8Array): string => Buffer.from(keccak_256(Uint8Array.from(bytes))).toString('hex');
const idOf = (signature: string) => keccak(Buffer.from(signature));

/** By which an event such as "Transfer(address,address,uint256)" is found among the logs. */
export const topicOf = (event: string): string => `0x${idOf(event)}`;

const word = (value: bigint | number | boolean) => BigInt(value).toString(16).padStart(WORD, '0');
const padded = (digits: string) => digits.padEnd(Math.ceil(digits.length / WORD) * WORD, '0');

function encode(type: string, value: Value): { digits: string; isLong?: boolean } {
  if (Array.isArray(value)) return { digits: word(value.length) + value.map(word).join(''), isLong: true };
  if (type === 'bytes' || type === 'string') {
    const digits = type === 'bytes' ? String(value).slice(2) : Buffer.from(String(value)).toString('hex');
    return { digits: word(digits.length / 2) + padded(digits), isLong: true };
  }
  return { digits: word(typeof value === 'string' ? BigInt(value) : value) };
}

/** Values of any length stand behind the others, which name their places. */
export function encodeValues(types: string[], values: Value[]): string {
  const parts = types.map((type, place) => encode(type, values[place]!));
  let end = (parts.length * WORD) / 2;
  const heads = parts.map(({ digits, isLong }) => {
    if (!isLong) return digits;
    const place = word(end);
    end += digits.length / 2;
    return place;
  });
  return heads.join('') + parts.map(({ digits, isLong }) => (isLong ? digits : '')).join('');
}

/** The data of a call such as "transfer(address,uint256)". */
export function callData(signature: string, ...values: Value[]): string {
  const types = signature
    .slice(signature.indexOf('(') + 1, -1)
    .split(',')
    .filter(Boolean);
  return selectorOf(signature) + encodeValues(types, values);
}

/** The first bytes of a call, by which a contract knows what is asked of it. */
export const selectorOf = (signature: string): string => `0x${idOf(signature).slice(0, 8)}`;

/** The words of an answer, of a log or of a call's data behind its first four bytes. */
export const wordsOf = (data: string): bigint[] =>
  (data.slice(2).match(/.{64}/g) ?? []).map((digits) => BigInt(`0x${digits}`));

/** With the capitals that tell a mistyped address. */
export function toAddress(word: bigint | string): string {
  const digits = BigInt(word).toString(16).padStart(40, '0').slice(-40);
  const check = keccak(Buffer.from(digits));
  return `0x${[...digits].map((digit, place) => (Number.parseInt(check[place]!, 16) > 7 ? digit.toUpperCase() : digit)).join('')}`;
}
