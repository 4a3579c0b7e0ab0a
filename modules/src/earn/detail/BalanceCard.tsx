/*
 * Draws a bordered card for one side of an asset in earn: balance, interest so far and rate. Both
 * sides arrive in the single answer of `useQueryEarnBalances`, so `isLocked` selects a part of it,
 * the labels and the test id, without a request of its own. `Section` gets that query and hands
 * its data to the function that draws the rows. The staking query stands outside `Section` and
 * supplies nothing but the level number.
 */
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { Section } from 'modules/shared/states/Section';
import { useQueryStakingBenefits } from 'modules/staking/public';
import { FormattedBalanceText } from 'modules/wallet/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useQueryEarnBalances } from '../balances';

/** What one side of earn holds of an asset, what it has brought, and at which rate. */
export function BalanceCard({ currencyGroup, isLocked }: { currencyGroup: string; isLocked: boolean }) {
  const { t } = useTranslation();
  const balances = useQueryEarnBalances(currencyGroup);
  // Not given to `Section`, so a slow or failed staking answer doesn't hold back the balance; the
  // level reads 0 until it is there.
  const { data: staking } = useQueryStakingBenefits();
  return (
    <Box borderWidth={1} borderColor="outline" borderRadius="s" p="m" m="m">
      <Section of={balances}>
        {({ data_flexible: flexible, data_locked: locked }) => {
          const side = isLocked ? locked : flexible;
          // The last percent sign is left to the translated text: locked rates of 4 and 6 become
          // "4% - 6", a flexible rate of 5 becomes "5". A missing side counts as 0.
          const rate = isLocked
            ? `${bn(locked?.min_percentage ?? 0).toFormat()}% - ${bn(locked?.max_percentage ?? 0).toFormat()}`
            : bn(flexible?.percentage ?? 0).toFormat();
          return (
            <>
              <Text variant="label12" color="inkTertiary">
                {t(isLocked ? 'earn.locked.total_balance.label' : 'earn.flexi.total_balance.label')}
              </Text>
              <FormattedBalanceText
                variant="h2"
                value={String(side?.balance ?? '0')}
                prefix={currencyGroup}
                testID={isLocked ? 'lbl-locked-balance' : 'lbl-flexible-balance'}
              />
              <Box height={8} />
              <LabelValue
                label={t('earn.asset_landing.label.total_apy.pop_up.title')}
                value={`${currencyGroup} ${bn(side?.total_interest ?? 0).toFormat()}`}
              />
              <LabelValue
                label={`Level ${staking?.current_user_level ?? 0} Interest`}
                value={t('earn.general_label.interest', { amount: rate })}
                isValueBold
              />
            </>
          );
        }}
      </Section>
    </Box>
  );
}
