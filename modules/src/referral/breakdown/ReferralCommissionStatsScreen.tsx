/*
 * Shows all that referrals have earned: the total, its breakdown, the staking bonus and the number
 * of friends at each level. The outer component sets up the header, the pull to refresh and the
 * stats query; once the stats are known, Section's callback hands them to an inner component that
 * draws them. That inner part also asks for the staking benefits, which decide how the bonus is
 * shown.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Figure } from 'modules/shared/states/Figure';
import { useQueryStakingBenefits } from 'modules/staking/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useGroupQuery } from 'packages/network';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { generateRupiahAmountText, type ReferralStats, useQueryReferralV2Stats } from '../commission';
import { RefereeCountCards } from '../friends/RefereeCountCards';
import { StakeLink } from '../stakingBonus/StakeLink';
import { StakingBonusInfo } from '../stakingBonus/StakingBonusInfo';
import { ReferralCommissionDetailMenuItems } from './ReferralCommissionDetailMenuItems';

/** What invitations have earned so far, and from which trades. */
export default function ReferralCommissionStatsScreen() {
  const { t } = useCommonProps();
  useNavigationHeader({ navigation: useNavigation(), title: t('referral.main.stats.cta') });
  const { isRefresh, refetchAll } = useGroupQuery();
  // Runs only while the customer is logged in.
  const stats = useQueryReferralV2Stats();
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView
        contentContainerStyle={{ padding: 16 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        testID="referral_commission_stats"
      >
        <Section of={stats}>{(known) => <Stats stats={known} />}</Section>
      </StyledScrollView>
    </ScreenContainer>
  );
}

/**
 * A component of its own because it calls hooks, which must not be called inside the callback
 * given to Section. It also means that the staking benefits are not asked for from here until the
 * stats have arrived.
 */
function Stats({ stats }: { stats: ReferralStats }) {
  const { t } = useCommonProps();
  // Used only to choose what stands beside the bonus label. Loaded benefits with an empty level,
  // such as 0 or null, give the text for no commission. In all other cases, including while the
  // benefits are loading or have failed, Figure gets the query; its callback ignores the benefits
  // and writes bonus_staking_amount from the stats.
  const benefits = useQueryStakingBenefits();
  // The headline is the payload's total_amount as it came, not a sum of the figures below it. The
  // breakdown is rendered without the V2 copy flag, so its levels carry the same labels as the
  // friend cards further down.
  return (
    <Box gap="l">
      <Box>
        <Text color="inkSecondary">{t('referral_v4.total.alltime_commission.label')}</Text>
        <Text variant="h1" testID="lbl-referral-commission-total-stats">
          {generateRupiahAmountText(stats.total_amount)}
        </Text>
      </Box>
      <ReferralCommissionDetailMenuItems payloadData={stats} />
      <Box gap="xs">
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
          <StakingBonusInfo testID="btn-detail-commission-dvq-staking-commission-info" />
          {benefits.data && !benefits.data.current_user_level ? (
            <Text color="inkTertiary" testID="lbl-detail-commission-empty-staking-commission-amount">
              {t('referral_v2.commission_detail.empty.tx_commission')}
            </Text>
          ) : (
            <Figure of={benefits} testID="lbl-detail-commission-dvq-staking-commission-amount">
              {() => generateRupiahAmountText(stats.bonus_staking_amount)}
            </Figure>
          )}
        </Box>
        <StakeLink testID="btn-detail-commission-stake-dvq" />
      </Box>
      <Box gap="s">
        <Text variant="h3" accessibilityRole="header">
          {t('referral.main.friends.title')}
        </Text>
        <RefereeCountCards />
      </Box>
      <Text variant="label12" color="inkTertiary">
        {t('referral_v2.commission_detail.update_notice')}
      </Text>
    </Box>
  );
}
