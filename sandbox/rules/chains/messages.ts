/*
 * Turns what a customer signs into a digest, and finds from digest and signature the address that
 * signed. Plain texts are hashed behind a fixed prefix; for typed records, hashOf and wordOf call
 * each other down through nested records until each field is one word. Digests are hexadecimal
 * digits without 0x, and signerOf expects them so.
 */
import { secp256k1 } from '@noble/curves/secp256k1.js';
import { keccak, toAddress } from './abi.ts';

// What customers sign that is no transaction: plain texts, and records whose form stands beside them.

type Field = { name: string; type: string };
type Record = { [field: string]: unknown };
type TypedData = { types: { [type: string]: Field[] }; primaryType: string; domain: Record; message: Record };

const bytesOf = (digits: string) => Buffer.from(digits, 'hex');

/** A text of hexadecimal digits stands for its bytes, any other for itself. */
export const bytesOfText = (text: string): Buffer =>
  /^0x([\da-f]{2})*$/i.test(text) ? bytesOf(text.slice(2)) : Buffer.from(text);

/**
 * The length counts bytes, not characters: "0x0102" counts as 2.
 */
export function digestOfText(text: string): string {
  const bytes = bytesOfText(text);
  return keccak(Buffer.concat([Buffer.from(`\x19Ethereum Signed Message:\n${bytes.length}`), bytes]));
}

const base = (type: string) => type.replace(/\[.*$/, '');

/**
 * Collects the record types that are needed, directly or through others; those seen already are
 * skipped, so types that name each other come to an end. The main type stands first, the others by
 * name: "Mail(Person from)Person(string name)".
 */
function formOf(types: TypedData['types'], type: string): string {
  const needed = new Set<string>();
  const add = (name: string) => {
    if (!types[name] || needed.has(name)) return;
    needed.add(name);
    for (const field of types[name]) add(base(field.type));
  };
  add(type);
  needed.delete(type);
  return [type, ...[...needed].sort()]
    .map((name) => `${name}(${types[name]!.map((field) => `${field.type} ${field.name}`).join(',')})`)
    .join('');
}

function wordOf(types: TypedData['types'], type: string, value: unknown): string {
  // Arrays go first, since "bytes32[]" would also pass the test for bytes below. The last bracket
  // is the outermost: "uint8[2][]" holds items of "uint8[2]".
  if (type.endsWith(']')) {
    const inner = type.slice(0, type.lastIndexOf('['));
    return keccak(bytesOf((value as unknown[]).map((each) => wordOf(types, inner, each)).join('')));
  }
  if (types[type]) return hashOf(types, type, value as Record);
  if (type === 'string') return keccak(Buffer.from(String(value)));
  if (type === 'bytes') return keccak(bytesOf(String(value).slice(2)));
  if (type.startsWith('bytes')) return String(value).slice(2).padEnd(64, '0');
  // Negative numbers wrap around: -1 becomes 64 times the digit f.
  return BigInt.asUintN(256, BigInt(value as string))
    .toString(16)
    .padStart(64, '0');
}

const hashOf = (types: TypedData['types'], type: string, value: Record): string =>
  keccak(
    bytesOf(
      keccak(Buffer.from(formOf(types, type))) +
        types[type]!.map((field) => wordOf(types, field.type, value[field.name])).join(''),
    ),
  );

export const digestOfData = ({ types, primaryType, domain, message }: TypedData): string =>
  keccak(bytesOf(`1901${hashOf(types, 'EIP712Domain', domain)}${hashOf(types, primaryType, message)}`));

/** Who has signed it; the signature is written as dapps get it, with its mark at the end. */
export function signerOf(digest: string, signature: string): string {
  const bytes = bytesOf(signature.slice(2));
  // The mark 27 or 28 becomes 0 or 1 and moves to the front, where the library expects it.
  const recovered = Buffer.concat([Buffer.from([bytes[64]! - 27]), bytes.subarray(0, 64)]);
  const point = secp256k1.Signature.fromBytes(recovered, 'recovered').recoverPublicKey(bytesOf(digest)).toBytes(false);
  return toAddress(`0x${keccak(point.slice(1)).slice(-40)}`);
}
