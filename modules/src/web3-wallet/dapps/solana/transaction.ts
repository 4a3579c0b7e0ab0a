import { toBase58 } from '../bytes';

type Instruction = { program: string; data: Uint8Array; accounts: number[] };

/** What is signed of a transaction, as far as a wallet has to read it. */
type Message = {
  /** As many of the accounts as have to sign; the first of them pays. */
  signers: number;
  accounts: { address: string; isSigner: boolean; isWritable: boolean }[];
  recentBlockhash: string;
  instructions: Instruction[];
  /** Some of its accounts stand in tables on the chain: nobody can name them by the transaction alone. */
  hasTables: boolean;
};

export type SolanaTransaction = Message & {
  /** In the order of the signers; all zeros where one is still missing. */
  signatures: Uint8Array[];
};

const SIGNATURE = 64;
const ADDRESS = 32;
/** Set in the first byte of all forms but the oldest; the rest of the byte says which. */
const NEWER = 0x80;

class Unreadable extends Error {}

function reading(bytes: Uint8Array) {
  let place = 0;
  const take = (length: number) => {
    if (place + length > bytes.length) throw new Unreadable();
    place += length;
    return bytes.subarray(place - length, place);
  };
  const byte = () => take(1)[0]!;
  /** Seven bits in each byte, and the eighth says that there is another. */
  const length = () => {
    let value = 0;
    for (let place = 0; place < 3; place += 1) {
      const part = byte();
      value |= (part & 0x7f) << (7 * place);
      if (part < 0x80) return value;
    }
    throw new Unreadable();
  };
  const list = <Entry>(read: () => Entry): Entry[] => {
    const entries: Entry[] = [];
    for (let rest = length(); rest > 0; rest -= 1) entries.push(read());
    return entries;
  };
  return { take, byte, length, list, isAtEnd: () => place === bytes.length };
}
type Reading = ReturnType<typeof reading>;

function readMessage({ take, byte, length, list }: Reading): Message {
  const first = byte();
  const isNewer = first >= NEWER;
  if (first > NEWER) throw new Unreadable();
  const signers = isNewer ? byte() : first;
  const [readOnlySigners, readOnlyOthers] = [byte(), byte()];
  const addresses = list(() => take(ADDRESS));
  if (readOnlySigners >= signers || signers + readOnlyOthers > addresses.length) throw new Unreadable();
  const recentBlockhash = toBase58(take(ADDRESS));
  const instructions = list(() => {
    const program = addresses[byte()];
    const accounts = list(byte);
    if (!program) throw new Unreadable();
    return { program: toBase58(program), accounts, data: take(length()) };
  });
  const tables = isNewer
    ? list(() => {
        take(ADDRESS);
        list(byte);
        list(byte);
      })
    : [];
  const accounts = addresses.map((address, index) => ({
    address: toBase58(address),
    isSigner: index < signers,
    isWritable: index < signers ? index < signers - readOnlySigners : index < addresses.length - readOnlyOthers,
  }));
  return { signers, accounts, recentBlockhash, instructions, hasTables: tables.length > 0 };
}

function attempt<Result>(read: () => Result): Result | undefined {
  try {
    return read();
  } catch (error) {
    if (error instanceof Unreadable) return undefined;
    throw error;
  }
}

/** A whole transaction, as dapps hand it over to be signed. */
export const readSolanaTransaction = (bytes: Uint8Array): SolanaTransaction | undefined =>
  attempt(() => {
    const from = reading(bytes);
    const signatures = from.list(() => from.take(SIGNATURE));
    const message = readMessage(from);
    if (!from.isAtEnd() || signatures.length !== message.signers) throw new Unreadable();
    return { ...message, signatures };
  });

/**
 * Whether bytes that are called a message could move money: a signature of them would make a transaction valid. What
 * follows behind one makes no difference, nor does a form that is newer than those known here.
 */
export function couldBeTransaction(bytes: Uint8Array): boolean {
  const message = attempt(() => readMessage(reading(bytes)));
  return bytes[0] === NEWER + 1 || message !== undefined || readSolanaTransaction(bytes) !== undefined;
}
