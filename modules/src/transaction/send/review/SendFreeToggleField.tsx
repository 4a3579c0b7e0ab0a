/*
 * Shows the switch for a free send together with what is left of the quota. It keeps no state: the
 * parent holds `value` and learns of a change through `onToggle`. A forced free send is locked
 * rather than off, so a press still arrives and opens an explanation instead of changing the
 * value.
 */
import { BenefitSwitch, BenefitTypeKey } from 'modules/staking/public';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { useQueryStakingBenefitsFreeSend } from '../fees/queries';

type Props = {
  /** What is sent. */
  currency?: string;
  /** The balance covers the send only without its fee. */
  isForcedToUseStakingBenefit?: boolean;
  /**
   * While this is true the detail reads as loading, and the switch is off unless the free send is
   * forced.
   */
  isFormLoading?: boolean;
  value: boolean;
  onToggle: (value: boolean) => void;
};

/** Uses one of the free sends that come with a stake, or keeps it. */
export function SendFreeToggleField({
  currency = '',
  isForcedToUseStakingBenefit = false,
  isFormLoading = false,
  value,
  onToggle,
}: Props) {
  const { t } = useTranslation();
  const quota = useQueryStakingBenefitsFreeSend();
  // Without an answer both counts are 0, which is below 1 and so turns an unforced switch off. The
  // texts check `quota.data` first and show `missing` then, not "0/0".
  const { quota_left = 0, quota_daily = 0 } = quota.data ?? {};
  const missing = quota.isError ? 'general.error.failed_to_load_balance' : 'loading.general';
  const explainForce = () =>
    void PopupService.show({
      title: t('send.free.popup.title'),
      description: t('send.free.popup.desc', { currency }),
      confirmText: t('onboarding.button.understand'),
      showCancel: false,
    });
  return (
    <BenefitSwitch
      benefit={{
        key: BenefitTypeKey.countSendBlockchainFree,
        title: 'send.review.free_send.title',
        popupTitle: 'send.review.free_send.popup.title',
        popupText: 'send.review.free_send.popup.desc',
        quota: quota.data ? `${quota_left}/${quota_daily}` : t(missing),
      }}
      detail={
        quota.data && !isFormLoading
          ? t('send.review.free_send.quota', { quota: quota_left })
          : t(quota.data ? 'loading.general' : missing)
      }
      value={value}
      isOff={!isForcedToUseStakingBenefit && (quota_left < 1 || isFormLoading)}
      isLocked={isForcedToUseStakingBenefit}
      onPress={() => (isForcedToUseStakingBenefit ? explainForce() : onToggle(!value))}
      testID="btn-free-send"
    />
  );
}
