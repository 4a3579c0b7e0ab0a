import { K_MAX_DP_WALLET } from 'packages/config/constants';
import type { Decimal } from 'packages/utils/bn';
import { roundUpRupiahAmount } from './formats';

// What nobody knows is no number, and no sum that it is part of is one.

/** "ETH 0,0000525". */
export const coinText = (symbol: string | undefined, amount: Decimal): string =>
  amount.isNaN() ? '-' : [symbol, amount.dp(K_MAX_DP_WALLET).toFormat()].filter(Boolean).join(' ');

/** What costs anything costs a rupiah at least, and what costs nothing none. */
export const rupiahText = (value: Decimal): string =>
  value.isNaN() ? '-' : `Rp ${(value.isZero() ? value : roundUpRupiahAmount(value)).toFormat()}`;
