/*
 * Shows the staked balance with the level chip and its value in rupiah, then the card for interest
 * and unstakes, then a way to the page about the token. The large figure and the rupiah line read
 * the same balance query, so they speak of one amount. A press on the ongoing unstake is handed
 * up, since the tabs it switches belong to the screen.
 */
import { StaticIDRValueText, WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { useAuth } from 'packages/auth';
import { CURRENCY_DVQ } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { StakingLevelChip } from '../levels/StakingLevelChip';
import { useQueryStakingBalance } from '../queries';
import { StakingBalanceText } from '../StakingBalanceText';
import { StakingInterestUnstakeCard } from './StakingInterestUnstakeCard';

/** The staked balance, and what has come of it. */
export function StakingDetailHeaderSection({ onPressOngoingUnstake }: { onPressOngoingUnstake: () => void }) {
  const { t } = useTranslation();
  // StakingBalanceText gives guests a zero by itself, and this flag leaves out the rupiah line for
  // them, whatever the query holds.
  const { isLoggedIn } = useAuth();
  // Read here as well as in StakingBalanceText, because the rupiah line needs the bare amount and
  // not the formatted text. While it is undefined that line is left out. A balance of 0 still gets
  // one, since only undefined is tested.
  const { data: staked } = useQueryStakingBalance(CURRENCY_DVQ);
  return (
    <Box px="m" py="m" gap="m">
      <Box>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
          <Text variant="label14" color="inkTertiary" flexShrink={1}>
            {t('staking.locked_balance')}
          </Text>
          <StakingLevelChip />
        </Box>
        <StakingBalanceText
          currencyGroup={CURRENCY_DVQ}
          variant="h1"
          numberOfLines={1}
          adjustsFontSizeToFit
          testID="lbl-staked"
        />
        {isLoggedIn && staked !== undefined && (
          <StaticIDRValueText amount={String(staked)} currency={CURRENCY_DVQ} color="inkTertiary" />
        )}
      </Box>
      <StakingInterestUnstakeCard onPressOngoingUnstake={onPressOngoingUnstake} />
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="s"
        minHeight={44}
        onPress={() => void navigationService.navigate('DovraStakingHomepageScreen')}
        testID="btn-about-dvq"
      >
        <WalletLogoByCurrencyGroup currencyGroup={CURRENCY_DVQ} width={20} height={20} />
        <Box flex={1}>
          <Text variant="label12" color="inkSecondary">
            {t('dvq.landing.whitepaper.title')}
          </Text>
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
            {t('dvq.landing.whitepaper.button_text')}
          </Text>
        </Box>
      </TouchableOpacity>
    </Box>
  );
}
