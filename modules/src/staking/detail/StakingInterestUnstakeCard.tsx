/*
 * Draws a bordered card with one or two pressable rows for the staked token. The row for running
 * unstakes hands its press to the caller, while the row for total interest opens a popup with an
 * explanation. Both rows come from the same local component, which takes a query's state and shows
 * its amount with a second figure below it.
 */
import { StaticIDRValueText } from 'modules/coins/public';
import { useAuth } from 'packages/auth';
import { PopupService } from 'packages/components';
import { CURRENCY_DVQ } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { ChevronRight, HelpOutline } from 'packages/icons';
import type { QueryState } from 'packages/network';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import {
  useQueryStakingPendingUnstakeTransactions,
  useQueryStakingTotalInterest,
  useQueryUnstakePendingBalance,
} from '../queries';
import { StakedFigure } from '../StakingBalanceText';

/** What is on its way back, while there is something, and all interest so far. */
export function StakingInterestUnstakeCard({ onPressOngoingUnstake }: { onPressOngoingUnstake: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isLoggedIn } = useAuth();
  // The empty default covers the time before an answer as well as an answer that failed, so the
  // unstake row stays away until there is at least one unstake to open.
  const { data: unstakes = [] } = useQueryStakingPendingUnstakeTransactions(CURRENCY_DVQ);
  // This query is separate from the list above. The list decides whether the row is there and this
  // one only fills in its amount, so the row can appear before its figure is known.
  const unstaking = useQueryUnstakePendingBalance(CURRENCY_DVQ);
  const interest = useQueryStakingTotalInterest(CURRENCY_DVQ);
  const explain = () =>
    void PopupService.show({
      title: t('staking.\u200b\u200btotal_\u200binterest.helper.title'),
      description: t('staking.\u200b\u200btotal_\u200binterest.helper.desc'),
      confirmText: t('portfolio.summary.popup.cta'),
      showCancel: false,
    });
  return (
    <Box borderWidth={1} borderColor="outline" borderRadius="s" px="m">
      {isLoggedIn && unstakes.length > 0 && (
        <Row
          label={t('staking.unstaking_inprogress')}
          amount={unstaking}
          end={<ChevronRight width={20} height={20} color={colors.inkTertiary} aria-hidden />}
          onPress={onPressOngoingUnstake}
          testID="btn-unstaking"
        />
      )}
      <Row
        label={t('staking.\u200btotal_interest')}
        hint={t('staking.\u200btotal_interest.all_time')}
        amount={interest}
        end={<HelpOutline width={16} height={16} color={colors.inkTertiary} aria-hidden />}
        onPress={explain}
        testID="btn-total-interest"
      />
    </Box>
  );
}

type RowProps = {
  label: string;
  hint?: string;
  /**
   * The whole state of the query and not just its number, so that StakedFigure is also drawn while
   * there is no data yet.
   */
  amount: QueryState<string | number>;
  end: ReactNode;
  onPress: () => void;
  testID: string;
};

/**
 * The second figure waits for data and tests for undefined, not for a falsy value, so an amount of
 * 0 still gets its line. A number is turned into a string first, because the amount may arrive as
 * either.
 */
function Row({ label, hint, amount, end, onPress, testID }: RowProps) {
  return (
    <TouchableOpacity flexDirection="row" alignItems="center" gap="xs" minHeight={64} onPress={onPress} testID={testID}>
      <Box flex={1}>
        <Text variant="label14">{label}</Text>
        {hint && (
          <Text variant="label12" color="inkTertiary">
            {hint}
          </Text>
        )}
      </Box>
      <Box alignItems="flex-end" maxWidth="60%">
        <StakedFigure of={amount} currencyGroup={CURRENCY_DVQ} variant="label14" fontFamily="Inter-SemiBold" />
        {amount.data !== undefined && (
          <StaticIDRValueText
            amount={String(amount.data)}
            currency={CURRENCY_DVQ}
            variant="label12"
            color="inkTertiary"
          />
        )}
      </Box>
      {end}
    </TouchableOpacity>
  );
}
