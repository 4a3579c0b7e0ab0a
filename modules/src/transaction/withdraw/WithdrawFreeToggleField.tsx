/*
 * Offers the switch for a free withdrawal and sets its first position from the quota. The value
 * itself belongs to the parent, which also needs it for the fee.
 */
import { BenefitSwitch } from 'modules/staking/public';
import { useTranslation } from 'packages/i18n';
import { useEffect, useRef } from 'react';
import { freeWithdrawals } from './freeBenefit';
import { useQueryStakingBenefitFreeWithdrawalQuota } from './queries';

type Props = { value: boolean; onChange: (isFree: boolean) => void };

/** Uses a free withdrawal where one is left. It comes on by itself, once: what the customer then chooses stays. */
export function WithdrawFreeToggleField({ value, onChange }: Props) {
  const { t } = useTranslation();
  const quota = useQueryStakingBenefitFreeWithdrawalQuota();
  const left = quota.data?.quota_left;
  const isSet = useRef(false);
  // With 2 left, the first answer switches it on. If the customer turns it off and a refetch says
  // 1, it stays off. At 0 it is forced off, even when it was on, because nothing is left to use.
  useEffect(() => {
    if (left === undefined) return;
    if (left < 1) onChange(false);
    else if (!isSet.current) onChange(true);
    isSet.current = true;
  }, [left, onChange]);
  if (!left) return null;
  const detail = quota.data?.hasReachedMinimumTier
    ? t('withdraw.\u200breview.\u200bfree_\u200bwd.\u200bquota', { quota: left })
    : t('withdraw.\u200breview.\u200bfree_\u200bwd.\u200bstake', { currency: 'DVQ' });
  return (
    <BenefitSwitch
      benefit={freeWithdrawals(quota)}
      detail={detail}
      value={value}
      onPress={() => onChange(!value)}
      testID="toggleFreeWithdrawal"
    />
  );
}
