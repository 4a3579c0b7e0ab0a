/*
 * Turns the free withdrawal quota into the benefit that the staking module's switch and
 * explanation take.
 */
import { type Benefit, BenefitTypeKey } from 'modules/staking/public';
import type { useQueryStakingBenefitFreeWithdrawalQuota } from './queries';

type Quota = ReturnType<typeof useQueryStakingBenefitFreeWithdrawalQuota>;

/**
 * With 2 of 5 left the quota reads '2/5'; with none left, or no data yet, '0'.
 */
export const freeWithdrawals = ({ data }: Pick<Quota, 'data'>): Benefit => ({
  key: BenefitTypeKey.countWithdrawalFree,
  title: 'withdraw.review.free_withdraw.title',
  popupTitle: 'dvq.\u200blanding.\u200bbenefits.\u200bfree_withdrawal.helper.title',
  popupText: 'withdraw.helper.\u200bfree_withdrawal.helper.desc',
  quota: data?.quota_left ? `${data.quota_left}/${data.quota_daily}` : '0',
});
