/*
 * Works out how far a price has moved from a reference and shows it as a percentage, on request
 * with the difference in money. The direction is told by an arrow or a sign and by colour, so the
 * figures themselves are written without a minus. Without a current price, or usually without a
 * reference, nothing is drawn.
 */
import { useTranslation } from 'packages/i18n';
import { ArrowDown, ArrowUp } from 'packages/icons';
import type { IconProps } from 'packages/icons/Icon';
import { Box, useTheme } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils';
import { bn, type Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { BalanceText, type BalanceTextProps } from './BalanceText';

type Price = string | number | Decimal | undefined;

type Props = Omit<BalanceTextProps, 'isError' | 'color'> & {
  /** Nothing is shown while it is undefined. */
  currentPrice: Price;
  /** What the change is measured from. */
  diffPrice: Price;
  arrowSize?: number;
  /** "+" or "-" in place of the arrow. */
  enablePriceSign?: boolean;
  /** In place of green and red. */
  fontColor?: string;
  /** Adds the difference in money. */
  showValue?: boolean;
  /**
   * Has an effect only together with showValue.
   */
  valueCurrency?: string;
  /** Shows "0%" where there is nothing to measure from. */
  showZeroPercentage?: boolean;
};

/** How a price has changed: an arrow and "2,5%", or "Rp 50 (25%)". */
export function DiffPriceText({
  currentPrice,
  diffPrice,
  arrowSize = 22,
  enablePriceSign = false,
  fontColor,
  showValue = false,
  valueCurrency = 'Rp',
  showZeroPercentage = false,
  style,
  ...props
}: Props) {
  const { colors } = useTheme();
  // A missing, empty or zero reference becomes 0, which the next line treats as no reference; this
  // also keeps the division below from dividing by zero.
  const reference = bn(diffPrice || 0);
  const hasReference = !reference.isZero();
  // Compares with undefined because a current price of 0 is valid: measured from 200, it is a fall
  // of 100%.
  if (currentPrice === undefined || !(hasReference || showZeroPercentage)) return null;

  const difference = bn(currentPrice).minus(reference);
  // An unchanged price counts as up.
  const isUp = !difference.isNegative();
  const color = fontColor ?? colors[isUp ? 'alertSuccess' : 'alertDanger'];
  // From 200 to 250 the difference is 50, and 50 / 200 * 100 gives 25; with showValue the line
  // reads "Rp 50 (25%)". From 200 to 195 it gives -2.5, and abs() drops the minus.
  const percentage = hasReference ? formatNumber(difference.div(reference).times(100).abs(), 2) : '0';
  const change = showValue
    ? `${valueCurrency} ${formatNumber(difference.abs(), 0)} (${percentage}%)`
    : `${percentage}%`;
  const sign = enablePriceSign ? (isUp ? '+' : '-') : '';
  return (
    <Box flexDirection="row" alignItems="center" gap="xxs">
      {!enablePriceSign && <Arrow isArrowUp={isUp} color={color} width={arrowSize} height={arrowSize} />}
      <BalanceText
        variant="label14"
        fontFamily="Inter-SemiBold"
        adjustsFontSizeToFit={false}
        lineHeight={enablePriceSign ? undefined : arrowSize}
        testID="lbl-percent-change"
        {...props}
        style={[{ color }, style]}
      >
        {sign + change}
      </BalanceText>
    </Box>
  );
}

type ArrowProps = IconProps & { isArrowUp: boolean; testLabelArrowUp?: string; testLabelArrowDown?: string };

export function Arrow({
  isArrowUp,
  testLabelArrowUp = 'lbl-price-up',
  testLabelArrowDown = 'lbl-price-down',
  ...props
}: ArrowProps) {
  // The label tells screen readers the direction, which the icon otherwise gives by shape and
  // colour alone. The test props are spread last, so they win over the caller's.
  const { t } = useTranslation();
  const Icon = isArrowUp ? ArrowUp : ArrowDown;
  const label = t(isArrowUp ? 'price.up.label' : 'price.down.label');
  return (
    <Icon
      role="img"
      aria-label={label}
      {...props}
      {...createTestProps(isArrowUp ? testLabelArrowUp : testLabelArrowDown)}
    />
  );
}
