import type { Decimal } from 'packages/utils/bn';
import { MOST_DECIMALS } from '../fees/fees';
import { roundUpRupiahAmount } from './formats';

// What nobody knows is no number, and no sum that it is part of is one.

/** "ETH 0,0000525". */
export const coinText = (symbol: string, amount: Decimal): string =>
  amount.isNaN() ? '-' : `${symbol} ${amount.dp(MOST_DECIMALS).toFormat()}`;

export const rupiahText = (value: Decimal): string =>
  value.isNaN() ? '-' : `Rp ${roundUpRupiahAmount(value).toFormat()}`;
