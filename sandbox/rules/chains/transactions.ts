import { keccak } from './abi.ts';

export type Transaction = {
  chainId: number;
  nonce: number;
  /** Without it the transaction makes a contract. */
  to?: string;
  value: bigint;
  data: string;
  gas: bigint;
  /** The price of a chain that has but one, or else the highest price with the tip in it. */
  fees: { gasPrice: bigint } | { maxFeePerGas: bigint; maxPriorityFeePerGas: bigint };
};

/** 65 bytes: r, s and which of the two public keys it was. */
type Signature = { r: bigint; s: bigint; recovery: number };

type Item = string | Item[];

const evenly = (digits: string) => (digits.length % 2 ? `0${digits}` : digits);
const size = (count: number, short: number) => {
  if (count < 56) return (short + count).toString(16);
  const length = evenly(count.toString(16));
  return (short + 55 + length.length / 2).toString(16) + length;
};

/** Nested lists of bytes as chains write them, in hexadecimal digits. */
function serialize(item: Item): string {
  if (Array.isArray(item)) {
    const inner = item.map(serialize).join('');
    return size(inner.length / 2, 0xc0) + inner;
  }
  if (item.length === 2 && Number.parseInt(item, 16) < 0x80) return item;
  return size(item.length / 2, 0x80) + item;
}

const number = (value: bigint | number) => (value ? evenly(value.toString(16)) : '');
const bytes = (data = '0x') => data.slice(2).toLowerCase();

function written({ chainId, nonce, to, value, data, gas, fees }: Transaction, signature?: Signature): string {
  const rest = [number(gas), bytes(to), number(value), bytes(data)];
  if ('gasPrice' in fees) {
    const mark = signature
      ? [number(chainId * 2 + 35 + signature.recovery), number(signature.r), number(signature.s)]
      : [number(chainId), '', ''];
    return serialize([number(nonce), number(fees.gasPrice), ...rest, ...mark]);
  }
  const mark = signature ? [number(signature.recovery), number(signature.r), number(signature.s)] : [];
  const prices = [number(fees.maxPriorityFeePerGas), number(fees.maxFeePerGas)];
  return `02${serialize([number(chainId), number(nonce), ...prices, ...rest, [], ...mark])}`;
}

/** What the owner of the address has to sign. */
export const digestOf = (transaction: Transaction): string => keccak(Buffer.from(written(transaction), 'hex'));

/** As the chain takes it. */
export const signed = (transaction: Transaction, signature: Signature): string =>
  `0x${written(transaction, signature)}`;
