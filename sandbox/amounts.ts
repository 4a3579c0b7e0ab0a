import { Refusal } from './answers.ts';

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
