/*
 * Lays out the terms of an unstake as label and value rows: the duration with its end date, the
 * fee, and below a thin line what arrives. It only formats what it is given, so the figures have
 * to fit together when they come in.
 */
import type { Dayjs } from 'dayjs';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useTranslation } from 'packages/i18n';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { ColorToken, SpacingToken } from 'packages/tessel-ui/theme/theme';
import { formatNumber } from 'packages/utils/formatAmount';
import { writeDate } from 'packages/utils/writeDate';

type Props = {
  /**
   * Exactly 0 stands for an instant unstake and selects its own wording.
   */
  days: number;
  /** When the tokens are back; absent where they are at once. */
  end?: Dayjs;
  /** In per cent. */
  fee: number;
  /**
   * Already an amount of the token, not derived here from `fee`.
   */
  feeAmount: string | number;
  finalAmount: string | number;
  currencyGroup: string;
  color?: ColorToken;
  mt?: SpacingToken;
};

/** How long an unstake takes, what it costs, and what arrives. */
export function UnstakeRows({
  days,
  end,
  fee,
  feeAmount,
  finalAmount,
  currencyGroup,
  color = 'inkPrimary',
  mt,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Shared by all rows. Labels and the line take the resolved colour, while `Text` takes the
  // token's name.
  const look = { labelColor: colors[color], isValueBold: true };
  const duration =
    days === 0
      ? t('staking.unstake.duration_instant.title')
      : t('staking.unstake.duration_normal.title', { count: days });
  // The date depends on `end` alone, not on `days`, so a caller has to leave it out for an instant
  // unstake.
  return (
    <Box width="100%" mt={mt}>
      <LabelValue
        {...look}
        label={t('staking.unstake.duration')}
        value={
          <Box alignItems="flex-end">
            <Text variant="label14" fontFamily="Inter-SemiBold" color={color}>
              {duration}
            </Text>
            {end && (
              <Text variant="label12" color={color}>
                {`(${writeDate(end, 'DD MMMM YYYY')})`}
              </Text>
            )}
          </Box>
        }
      />
      <LabelValue
        {...look}
        label={t('history.label.staking_fee', { fee: formatNumber(fee) })}
        value={`${currencyGroup} ${formatNumber(feeAmount)}`}
      />
      <Box height={1} my="xs" style={{ backgroundColor: colors[color], opacity: 0.15 }} />
      <LabelValue
        {...look}
        isLabelBold
        label={t('staking.unstake.total_received')}
        value={`${currencyGroup} ${formatNumber(finalAmount)}`}
      />
    </Box>
  );
}
