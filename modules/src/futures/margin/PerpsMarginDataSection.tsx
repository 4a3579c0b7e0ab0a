/*
 * Lays out the wallet's totals as a column of rows that ends in the available margin, followed by
 * the worth of the open positions. Section takes the margin query and hands its `total` to
 * Figures. The worth of the positions comes from a second query with its own Figure, so the two
 * can load or fail apart from each other. Amounts pass through `write`, whichever query they come
 * from.
 */
import { K_DEFAULT_USDT_DP, type PerpsPosition, useOpenPerpsPositions } from 'modules/pro/core/public';
import { Figure } from 'modules/shared/states/Figure';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Separator, Text } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { bn, type Decimal } from 'packages/utils/bn';
import { type PerpsMargin, usePerpsMargin } from './usage';

/** A figure that isn't known must not read as 0. */
const write = (amount: Decimal) => (amount.isFinite() ? amount.dp(K_DEFAULT_USDT_DP).toFormat() : '-');

/**
 * A gain is green and a loss red. Row repaints a zero in inkSecondary, so inkTertiary is what
 * remains for an amount that isn't a number, shown as a dash.
 */
const signColor = (amount: Decimal): ColorToken =>
  amount.gt(0) ? 'inkSuccess' : amount.lt(0) ? 'inkDanger' : 'inkTertiary';

/** What the futures wallet holds, and what of it is still free: a sum, as the exchange counts it. */
export const PerpsMarginDataSection = () => (
  <Section of={usePerpsMargin()}>{({ total }) => <Figures total={total} />}</Section>
);

/**
 * Adds up sizes regardless of direction: values of 100 and -40 give 140, not 60. Without positions
 * the sum is 0.
 */
const worthOf = (positions: PerpsPosition[]) =>
  positions.reduce((sum, position) => sum.plus(bn(position.value).abs()), bn(0));

/**
 * Nothing is calculated here: the rows show ready totals in the order of the sum. With a wallet of
 * 1000 and a profit of 50 the margin balance reads 1050; less 30 for maintenance and 20 for
 * orders, 1000 is available. Moving a row or changing its sign makes the column tell another sum.
 */
function Figures({ total }: Pick<PerpsMargin, 'total'>) {
  const { t } = useTranslation();
  return (
    <Box gap="xs">
      <Row label={t('pro.futures.wallet_balance.label')} value={total.walletBalance} testID="lbl-margin-wallet" />
      <Row
        sign="+"
        label={t('pro.futures.positions.details.unrealized_pnl.label')}
        value={total.unrealizedPnL}
        testID="lbl-margin-profit"
        color={signColor(total.unrealizedPnL)}
      />
      <Separator />
      <Row label={t('pro.futures.margin_balance.label')} value={total.marginBalance} testID="lbl-margin-balance" />
      <Row
        sign="−"
        label={t('pro.futures.total_maint_margin.label')}
        value={total.maintenanceMargin}
        testID="lbl-margin-maintenance"
        color="inkDanger"
      />
      <Row
        sign="−"
        label={t('pro.futures.open_order_margin.label')}
        value={total.orderMargin}
        color="inkDanger"
        testID="lbl-margin-orders"
      />
      <Separator />
      <Row
        isSum
        label={t('pro.futures.available_margin.label')}
        value={total.availableMargin}
        color="inkPrimary"
        testID="lbl-margin-available"
      />
      <Box flexDirection="row" justifyContent="space-between" gap="m" bg="canvasSecondary" borderRadius="xs" p="xs">
        <Text variant="label12" color="inkSecondary" flexShrink={1}>
          {t('pro_web.futures.dashboard.total_pos_value.label')}
        </Text>
        <Figure
          of={useOpenPerpsPositions()}
          variant="label12"
          fontFamily="Inter-Medium"
          testID="lbl-total-position-value"
        >
          {(positions) => `${total.asset} ${write(worthOf(positions))}`}
        </Figure>
      </Box>
    </Box>
  );
}

type RowProps = {
  /** What the row does to the sum above it. */
  sign?: '+' | '−';
  label: string;
  value: Decimal;
  /**
   * Used for the value alone, not for the label. Left out, it is inkSecondary.
   */
  color?: ColorToken;
  /**
   * Marks the result: stronger label and figure, and its colour stays even at zero.
   */
  isSum?: boolean;
  testID: string;
};

/**
 * `sign` is written before the label and doesn't touch the value, so a loss of 3 stands as "+" at
 * the label and "-3" at the figure.
 */
const Row = ({ sign, label, value, color = 'inkSecondary', isSum = false, testID }: RowProps) => (
  <Box flexDirection="row" justifyContent="space-between" gap="m">
    <Text variant="label12" color={isSum ? 'inkPrimary' : 'inkSecondary'} flexShrink={1}>
      {sign && <Text color="inkTertiary">{`${sign} `}</Text>}
      {label}
    </Text>
    <Text
      variant="label12"
      fontFamily={isSum ? 'Inter-SemiBold' : 'Inter-Medium'}
      color={value.isZero() && !isSum ? 'inkSecondary' : color}
      testID={testID}
    >
      {write(value)}
    </Text>
  </Box>
);
