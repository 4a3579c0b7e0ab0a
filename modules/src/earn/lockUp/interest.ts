import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { bn, type Decimal } from 'packages/utils/bn';

/** What a lock is going to bring, about. The exchange's own figure follows before anything is locked. */
export function estimateInterest(
  amount: Decimal,
  percentage: string | number,
  days: number,
  decimals = K_MAX_DP_WALLET,
) {
  const factor = (Number(percentage) / 100 / 365) * days;
  return amount.times(factor).dp(decimals, bn.ROUND_HALF_UP);
}
