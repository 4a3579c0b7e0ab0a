import { randomBytes } from 'node:crypto';
import { fromBase58, toBase58 } from './base58.ts';

/** What one account gives another: SOL, or so much of the token with that address. */
type Transfer = { from: string; to: string; units: bigint; token?: string };
type SolanaTransaction = { signed: Buffer; signers: string[]; transfers: Transfer[] };

const SYSTEM = '1'.repeat(32);
const TOKENS = 'TokenkegQfeZyiNwAJbNbGKPFXCWuBvf9Ss623VQ5DA';

/** A transaction in its oldest form, or the one after it; undefined for what is none. */
export function readTransaction(bytes: Buffer): SolanaTransaction | undefined {
  let place = 0;
  const take = (length: number) => {
    if (place + length > bytes.length) throw new RangeError();
    place += length;
    return bytes.subarray(place - length, place);
  };
  const byte = () => take(1)[0]!;
  const length = () => {
    const first = byte();
    return first < 0x80 ? first : (first & 0x7f) + byte() * 0x80;
  };
  const list = <Entry>(read: () => Entry) => Array.from({ length: length() }, read);
  try {
    list(() => take(64));
    const signed = bytes.subarray(place);
    const first = byte();
    const count = first === 0x80 ? byte() : first;
    take(2);
    const accounts = list(() => toBase58(take(32)));
    take(32);
    const transfers = list((): Transfer | undefined => {
      const program = accounts[byte()];
      const named = list(byte).map((index) => accounts[index]!);
      const data = take(length());
      if (program === SYSTEM && data.readUInt32LE(0) === 2) {
        return { from: named[0]!, to: named[1]!, units: data.readBigUInt64LE(4) };
      }
      // From whose store, which token, to whose store, and who owns the first.
      const isToken = program === TOKENS && data[0] === 12;
      return isToken ? { from: named[3]!, to: named[2]!, units: data.readBigUInt64LE(1), token: named[1]! } : undefined;
    });
    return { signed, signers: accounts.slice(0, count), transfers: transfers.filter((each) => each !== undefined) };
  } catch {
    return undefined;
  }
}

/** A transaction that gives SOL away, in Base64 and still without its signature. */
export function writeTransfer({ from, to, units }: Transfer): string {
  const data = Buffer.alloc(12);
  data.writeUInt32LE(2);
  data.writeBigUInt64LE(units, 4);
  const accounts = [from, to, SYSTEM].map((address) => Buffer.from(fromBase58(address)!));
  const instruction = Buffer.concat([Buffer.from([1, 2, 2, 0, 1, data.length]), data]);
  const message = Buffer.concat([Buffer.from([1, 0, 1, 3]), ...accounts, randomBytes(32), instruction]);
  return Buffer.concat([Buffer.from([1]), Buffer.alloc(64), message]).toString('base64');
}
