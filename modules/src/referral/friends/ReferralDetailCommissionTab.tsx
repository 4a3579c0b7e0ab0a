/*
 * Shows all-time commission as a tab, for guests as well as customers who are logged in. The stats
 * are reshaped into two sets of lines, one for friends' trades and one for the customer's own, and
 * each set feeds a section with its sum. The headline total and the staking bonus are taken from
 * the stats as they came.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useAuth } from 'packages/auth';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { Box, Text } from 'packages/tessel-ui';
import {
  generateRupiahAmountText,
  products,
  type ReferralStats,
  summarizeFriendCommission,
  sumOf,
  useQueryReferralV2Stats,
} from '../commission';
import { StakeLink } from '../stakingBonus/StakeLink';
import { StakingBonusInfo } from '../stakingBonus/StakingBonusInfo';
import { CommissionSection } from './CommissionSection';

/** Has earned nothing yet. */
const guest = { data: { total_amount: '0' }, isError: false };

/** What invitations have earned the customer in all. */
export function ReferralDetailCommissionTab() {
  const { isLoggedIn } = useAuth();
  // Called for guests too, since hooks can't be conditional, but the query is disabled for them.
  // They get the fixed zero stats instead, in which the product lines are missing, so each product
  // shows zero.
  const stats = useQueryReferralV2Stats();
  return (
    <StyledScrollView contentContainerStyle={{ padding: 16 }}>
      <Section of={isLoggedIn ? stats : guest}>{(known) => <Commission stats={known} />}</Section>
    </StyledScrollView>
  );
}

function Commission({ stats }: { stats: ReferralStats }) {
  const { t } = useCommonProps();
  // Each amount adds up the entries after the first: levels of '5', '10', '2' and '1' give 13,
  // with the 5 left to the customer's own lines. A product without levels has an undefined amount,
  // which is written as zero.
  const fromFriends = products.map(({ key, label, id }) => {
    // Keeps two spellings of the test IDs apart: retail spot ends in amount-level1, pro spot in
    // amount-lvl-1.
    const level = key === 'retail_spot' ? 'level' : 'lvl-';
    return {
      label: t(label),
      amount: summarizeFriendCommission(stats[key]),
      amountTestID: `lbl-referral-detail-${id}-total-amount`,
      friends: {
        line: stats[key],
        amountTestID: `lbl-referral-detail-${id}-amount-${level}`,
        countTestID: `lbl-referral-detail-${id}-fr-count-${level}`,
      },
    };
  });
  // Place 0 of each product's levels is the customer's own trades. These lines carry no friends,
  // so they are drawn as plain rows that don't open.
  const own = products.map(({ key, label, id }) => ({
    label: t(label),
    amount: stats[key]?.levels?.[0]?.amount,
    amountTestID: `lbl-referral-detail-tx-${id}-amount`,
  }));
  // Adds up the very amounts that the lines show, so a section's sum fits its rows. Missing or
  // unreadable amounts count as zero: '5', undefined and '2.5' make 7.5.
  const total = (lines: { amount?: string }[]) => generateRupiahAmountText(sumOf(lines.map(({ amount }) => amount)));
  // The section sums are worked out here, but the headline is total_amount from the payload, so
  // nothing in this code makes them agree.
  return (
    <Box gap="xl">
      <Box>
        <Text color="inkSecondary">{t('referral_v4.total.alltime_commission.label')}</Text>
        <Text variant="h1" testID="lbl-referral-detail-total-amount">
          {generateRupiahAmountText(stats.total_amount)}
        </Text>
      </Box>
      <CommissionSection
        label={t('referral.commission_summary.friend')}
        amount={total(fromFriends)}
        amountTestID="lbl-referral-detail-fr-total-amount"
        lines={fromFriends}
      />
      <CommissionSection
        label={t('referral_v2.commission_summary.buy_sell')}
        amount={total(own)}
        amountTestID="lbl-referral-detail-tx-total-amount"
        lines={own}
      />
      <Box gap="xs">
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
          <StakingBonusInfo testID="btn-referral-detail-dvq-staking-commission-info" />
          <Text testID="lbl-referral-detail-dvq-staking-commission-amount">
            {generateRupiahAmountText(stats.bonus_staking_amount)}
          </Text>
        </Box>
        <StakeLink testID="btn-referral-detail-stake-dvq" />
      </Box>
      <Text variant="label12" color="inkTertiary">
        {t('referral_v2.commission_detail.update_notice')}
      </Text>
    </Box>
  );
}
