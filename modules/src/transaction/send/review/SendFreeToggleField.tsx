import { Switch } from 'modules/shared/controls/Switch';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { BenefitTypeKey, useQueryStakingBalance, useQueryStakingBenefitMinimumBalance } from 'modules/staking/public';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Button, IconButton, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { useQueryStakingBenefitsFreeSend } from '../fees/queries';

const STAKED = 'DVQ';

type Props = {
  /** What is sent. */
  currency?: string;
  /** The balance covers the send only without its fee. */
  isForcedToUseStakingBenefit?: boolean;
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
  const { colors } = useTheme();
  const quota = useQueryStakingBenefitsFreeSend();
  const staked = useQueryStakingBalance(STAKED);
  const minimum = useQueryStakingBenefitMinimumBalance(BenefitTypeKey.countSendBlockchainFree);
  const { quota_left = 0, quota_daily = 0 } = quota.data ?? {};
  const isOff = quota_left < 1 || isFormLoading;
  const quotaText = quota.data
    ? `${quota_left}/${quota_daily}`
    : t(quota.isError ? 'general.error.failed_to_load_balance' : 'loading.general');

  const explain = () =>
    void PopupService.show({
      title: t('send.review.free_send.popup.title'),
      description: t('send.review.free_send.popup.desc', { currency: STAKED, value: formatNumber(minimum) }),
      children: (
        <Box>
          <LabelValue
            label={t('staking.locked_balance')}
            value={staked.data === undefined ? '-' : `${STAKED} ${formatNumber(staked.data)}`}
          />
          <LabelValue label={t('send.review.free_send.title')} value={quotaText} />
          <Button
            variant="text-button"
            onPress={() => {
              void PopupService.hide();
              void navigationService.push('DovraStakingHomepageScreen');
            }}
          >
            {t('referral_v2.homepage.learnmore')}
          </Button>
        </Box>
      ),
      confirmText: t('onboarding.button.understand'),
      showCancel: false,
    });
  const change = () => {
    if (isForcedToUseStakingBenefit) {
      void PopupService.show({
        title: t('send.free.popup.title'),
        description: t('send.free.popup.desc', { currency }),
        confirmText: t('onboarding.button.understand'),
        showCancel: false,
      });
    } else if (isOff) {
      explain();
    } else {
      onToggle(!value);
    }
  };
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="s"
      my="s"
      px="m"
      py="s"
      borderWidth={1}
      borderColor="outline"
      borderRadius="s"
      onPress={change}
      testID="btn-free-send"
    >
      <Box flex={1}>
        <Box flexDirection="row" alignItems="center">
          <Text variant="label14" fontFamily="Inter-SemiBold" opacity={isOff ? 0.6 : 1}>
            {t('send.review.free_send.title')}
          </Text>
          <IconButton variant="icon-20" accessibilityLabel={t('send.review.free_send.popup.title')} onPress={explain}>
            <HelpOutline width={14} height={14} color={colors.inkTertiary} />
          </IconButton>
        </Box>
        <Text variant="label12" color="inkSecondary">
          {isFormLoading ? t('loading.general') : t('send.review.free_send.quota', { quota: quota_left })}
        </Text>
      </Box>
      <Switch
        value={value}
        disabled={isOff || isForcedToUseStakingBenefit}
        accessibilityLabel={t('send.review.free_send.title')}
        onChange={change}
      />
    </TouchableOpacity>
  );
}
