/*
 * Draws a card that leads to staking, for a customer whose free withdrawals are used up. The quota
 * decides whether the card is there, and the staked DVQ balance only decides where a press leads.
 */
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { useQueryStakingSettledBalance } from 'modules/staking/public';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { DovraIconCircle } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Text } from 'packages/tessel-ui';
import { readDecimalText } from 'packages/utils/readAmount';
import { useQueryStakingBenefitFreeWithdrawalQuota } from './queries';

/** Who has no free withdrawal left learns how to get some. */
export function DvqStakeBanner() {
  const { t } = useTranslation();
  const { data: quota } = useQueryStakingBenefitFreeWithdrawalQuota();
  const { data: staked } = useQueryStakingSettledBalance('DVQ');
  // Nothing shows before the quota has arrived, so the card can't flash up for someone who still
  // has free withdrawals.
  if (!quota || quota.quota_left > 0) return null;
  // The stake is brought to the wallet's decimals first, so a remainder too small for them can
  // count as none. An unknown balance also counts as none and leads to the homepage.
  const hasStake = readDecimalText(staked)?.dp(K_MAX_DP_WALLET).gt(0);
  return (
    <TouchableCard
      m="none"
      gap="s"
      my="s"
      onPress={() => void navigationService.push(hasStake ? 'DovraStakingDetailScreen' : 'DovraStakingHomepageScreen')}
      testID="txt-withdraw-confirm-banner"
    >
      <Box flex={1} gap="xxxs">
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {t('withdraw.confirmation.dvq.title')}
        </Text>
        <Text variant="label12" color="inkSecondary">
          {t('withdraw.confirmation.staking.desc', { quota: quota.quota_daily })}
        </Text>
        <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
          {t('withdraw.confirmation.dvq.cta')}
        </Text>
      </Box>
      <DovraIconCircle width={40} height={40} />
    </TouchableCard>
  );
}
