/*
 * Writes fees for the customer: coin amounts with at most MOST_DECIMALS places, rupiah amounts
 * through roundUpRupiahAmount.
 */
import { MOST_DECIMALS, roundUpRupiahAmount } from 'modules/web3-wallet/core/public';
import type { Decimal } from 'packages/utils/bn';

/** "ETH 0,0000525". */
export const coinText = (symbol: string, amount: Decimal): string => `${symbol} ${amount.dp(MOST_DECIMALS).toFormat()}`;

export const rupiahText = (value: Decimal): string => `Rp ${roundUpRupiahAmount(value).toFormat()}`;
