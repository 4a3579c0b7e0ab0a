import { K_MARKET_PAIR_IDRT, K_MARKET_PAIR_USDT } from 'modules/pro/core/public';
import { bn, type Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';

/** What stands before amounts of a quote currency: its code, or its sign. */
export function getCurrencyFormatFromQuoteCurrency(quote: string): { prefix: string; prefixSymbol: string } {
  if (quote === K_MARKET_PAIR_IDRT) return { prefix: 'IDR', prefixSymbol: 'Rp' };
  if (quote === K_MARKET_PAIR_USDT || quote === 'USD') return { prefix: 'USD', prefixSymbol: '$' };
  return { prefix: 'Rp', prefixSymbol: 'Rp' };
}

type Readable = { value: Decimal | number | string; decimalPlaces?: number; currencyPrefix?: string };

/** "Rp 1.234,5", without a sign. */
export const composeReadablePriceBn = ({ value, decimalPlaces = 0, currencyPrefix = 'Rp' }: Readable): string =>
  [currencyPrefix, formatNumber(bn(value).abs(), decimalPlaces)].filter(Boolean).join(' ');

/** "+Rp 5" or "-Rp 5"; no change has no sign. */
export function composeReadablePriceChange({ value, ...format }: Readable): string {
  const change = bn(value);
  const sign = change.isZero() ? '' : change.isNegative() ? '-' : '+';
  return sign + composeReadablePriceBn({ value: change, ...format });
}
