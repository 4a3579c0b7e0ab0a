import { isWeekendOnGMT7 } from 'modules/user/bank/public';
import type { Decimal } from 'packages/utils/bn';

/** These carry large amounts in one go. */
const exempt = ['BCA', 'MANDIRI', 'BNI', 'BRI', 'PERMATA', 'CIMB', 'SINARMAS'];
export const ONE_TRANSFER = 250_000_000;

type Day = { limit?: Decimal; withdrawn?: Decimal };

/** What will make a withdrawal take longer: what is told only informs, and nothing is said as long as it isn't known. */
export function limitOf(
  amount: Decimal,
  bankId: string,
  day: Day | undefined,
  now?: number,
): 'day' | 'transfer' | undefined {
  const { limit, withdrawn } = day ?? {};
  if (limit && isWeekendOnGMT7(now) && amount.plus(withdrawn ?? 0).gt(limit)) return 'day';
  return !exempt.includes(bankId) && amount.gt(ONE_TRANSFER) ? 'transfer' : undefined;
}
