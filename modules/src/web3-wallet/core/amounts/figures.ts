import type { Decimal } from 'packages/utils/bn';
import { MOST_DECIMALS } from '../fees/fees';
import { roundUpRupiahAmount } from './formats';

/** "ETH 0,0000525". */
export const coinText = (symbol: string, amount: Decimal): string => `${symbol} ${amount.dp(MOST_DECIMALS).toFormat()}`;

export const rupiahText = (value: Decimal): string => `Rp ${roundUpRupiahAmount(value).toFormat()}`;
