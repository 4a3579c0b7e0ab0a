import { Refusal } from '../answers.ts';

/** "0.5" with 8 decimals is 50000000n. What is smaller than the smallest unit falls away. */
export function toUnits(amount: unknown, decimals: number): bigint {
  const [, whole, fraction = ''] = /^(\d+)\.?(\d*)$/.exec(String(amount)) ?? [];
  if (whole === undefined) {
    throw new Refusal(400, 'err_invalid_amount', { en: 'Check the amount.', id: 'Cek lagi jumlahnya.' });
  }
  return BigInt(whole + fraction.slice(0, decimals).padEnd(decimals, '0'));
}

/** 50000000n with 8 decimals is "0.5". */
export function toText(units: bigint, decimals: number): string {
  if (units < 0n) return `-${toText(-units, decimals)}`;
  const digits = String(units).padStart(decimals + 1, '0');
  const whole = digits.slice(0, digits.length - decimals);
  const fraction = digits.slice(digits.length - decimals).replace(/0+$/, '');
  return fraction ? `${whole}.${fraction}` : whole;
}

/** Hundredths of a rupiah as the exchange writes amounts that may have such: "1000000.50". */
export const toRupiahText = (hundredths: bigint): string =>
  `${hundredths / 100n}.${String(hundredths % 100n).padStart(2, '0')}`;

const exact = (price: number) => toUnits(price.toFixed(8), 8);

/** What an amount of a coin is worth at a price, in hundredths of a rupiah, or with as many decimals as are named. */
export const worthOf = (units: bigint, decimals: number, price: number, worthDecimals = 2): bigint =>
  (units * exact(price)) / 10n ** BigInt(decimals + 8 - worthDecimals);

/** How much of a coin so many hundredths of a rupiah buy at a price. */
export const boughtFor = (hundredths: bigint, decimals: number, price: number): bigint =>
  (hundredths * 10n ** BigInt(decimals + 6)) / exact(price);

export const smaller = (one: bigint, other: bigint): bigint => (one < other ? one : other);
