/*
 * Explains the flexible rate of an asset in a bottom sheet: the limit for the full rate, the rate
 * above it, and how much of the limit is used and left. Three queries are combined into one state,
 * `terms`, so `Section` draws the figures from a complete set. The card to raise the limit and the
 * closing button stand outside `Section` and don't depend on that data. Both use the same `close`.
 */
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useQueryStakingBenefits } from 'modules/staking/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { combineQueries } from 'packages/network';
import { Box, Button } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useQueryEarnBalances } from '../balances';
import { useQueryEarnTokensWithStaking } from '../products';
import { ratesAt } from '../rates/rateTable';
import { EarnIncreaseLimitCard } from './EarnIncreaseLimitCard';
import { VerticalProgressBar } from './VerticalProgressBar';

type Props = { close: () => void; currencyGroup: string };

/** Up to which balance the full rate is paid, what the rest brings, and how far the customer is from there. */
export function FlexiEarnDetailBottomSheet({ close, currencyGroup }: Props) {
  const { t } = useTranslation();
  // The callback's parameters follow the order of the queries in the array, so the two must be
  // changed together.
  const terms = combineQueries(
    [useQueryEarnBalances(currencyGroup), useQueryEarnTokensWithStaking(), useQueryStakingBenefits()],
    ({ data_flexible }, table, { current_user_level = 0 }) => {
      // The rates depend on the customer's staking level; an answer without one is read as level
      // 0.
      const rates = ratesAt(table, current_user_level, 'earn');
      // Only the table's name is put in capitals, so `currencyGroup` has to arrive in capitals
      // already.
      const rate = rates.find(({ asset_name }) => asset_name.toUpperCase() === currencyGroup);
      // Null means that the answers are there but the table has no rate for this asset. That
      // differs from data still loading, and the sheet then leaves out the figures while keeping
      // its text and buttons.
      return rate ? { ...rate, balance: bn(data_flexible?.balance ?? 0) } : null;
    },
  );
  return (
    <SheetMessage
      title={t('earn.flexi.interest_tray.title', { currency: currencyGroup })}
      text={t('earn.flexi.interest_tray.desc')}
    >
      <Section of={terms}>
        {(known) => {
          if (!known) return null;
          const { balance, percentage, percentage_above_limit } = known;
          const limit = bn(known.max_allowed_balance);
          // A balance above the limit leaves 0, not a negative amount: with a limit of 100, a
          // balance of 30 leaves 70 and one of 130 leaves 0.
          const left = bn.max(limit.minus(balance), 0);
          const write = (amount: typeof limit) => `${currencyGroup} ${amount.toFormat()}`;
          // The bar takes a percentage: a balance of 25 under a limit of 100 gives 25. A limit of
          // 0 is caught first, as dividing by it would give no usable number.
          return (
            <Box borderWidth={1} borderColor="outline" borderRadius="s" px="m" py="xs" mb="xs">
              <Box flexDirection="row" alignItems="center" gap="m">
                <VerticalProgressBar progress={limit.gt(0) ? balance.div(limit).times(100).toNumber() : 0} />
                <Box flex={1}>
                  <LabelValue
                    label={t('earn.flexi.interest_tray.up_to', { currency: currencyGroup, amount: limit.toFormat() })}
                    value={`${bn(percentage).toFormat()}%`}
                    labelWidth={3}
                    isValueBold
                  />
                  <LabelValue
                    label={t('earn.flexi.interest_tray.above')}
                    value={`${bn(percentage_above_limit).toFormat()}%`}
                    labelWidth={3}
                  />
                </Box>
              </Box>
              <LabelValue label={t('earn.flexi.interest_tray.used')} value={write(balance)} />
              <LabelValue label={t('earn.flexi.interest_tray.left')} value={write(left)} />
            </Box>
          );
        }}
      </Section>
      <EarnIncreaseLimitCard onPress={close} />
      <Button onPress={close}>{t('earn.interest&limit.staking.about.cta')}</Button>
    </SheetMessage>
  );
}
