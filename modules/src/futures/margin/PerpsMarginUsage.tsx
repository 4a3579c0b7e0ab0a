/*
 * Draws a label with the figure, the bar below it and two named marks on the bar. It fetches
 * nothing: the share comes in as a prop, and the helpers in `usage` decide text, colours and alert
 * icon, so figure and bar change colour at the same thresholds. Whether `onPress` is given decides
 * if the label is a button with a help icon or plain text.
 */
import { K_MARGIN_USAGE_TEXT, K_WARNING_MARGIN_THRESHOLD_PERCENT } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { AlertFilled } from 'packages/icons/AlertFilled';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import type { Decimal } from 'packages/utils/bn';
import { UsageBar } from './UsageBar';
import { isNearLiquidation, marginUsageColors, writeUsage } from './usage';

type Props = {
  /**
   * May be not a number: the figure is then a dash, the bar stays empty and the colours are
   * neutral.
   */
  percentage: Decimal;
  /** Explains what it means. */
  onPress?: () => void;
};

/** How much of the margin is in use, and where it becomes dangerous. */
export function PerpsMarginUsage({ percentage, onPress }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { ink } = marginUsageColors(percentage);
  // Made once, as the pressable and the plain variant hold the same content.
  const label = (
    <>
      <Box borderWidth={1} borderColor="inkTertiary" borderRadius="xxs" px="xxxs">
        <Text variant="label10" fontFamily="Inter-SemiBold" color="inkSecondary">
          {K_MARGIN_USAGE_TEXT}
        </Text>
      </Box>
      <Text variant="label14">{t('pro.futures.margin_usage.label')}</Text>
    </>
  );
  // Limit places its marks from the right edge: 100 gives `right` 0%, while 80 would give 20%. The
  // bar caps its width at 100%, so usage of 130 ends at the last mark. Each mark starts 8 above
  // its box, which is the default height of UsageBar, and so crosses the bar. Another bar height
  // needs another offset in Limit.
  return (
    <Box>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" mb="xs">
        {onPress ? (
          <TouchableOpacity flexDirection="row" alignItems="center" gap="xxs" hitSlop={12} onPress={onPress}>
            {label}
            <HelpOutline width={14} height={14} color={colors.inkTertiary} aria-hidden />
          </TouchableOpacity>
        ) : (
          <Box flexDirection="row" alignItems="center" gap="xxs">
            {label}
          </Box>
        )}
        <Box flexDirection="row" alignItems="center" gap="xxs">
          {isNearLiquidation(percentage) && <AlertFilled width={16} height={16} color={colors.inkDanger} aria-hidden />}
          <Text variant="label16" fontFamily="Inter-SemiBold" color={ink} testID="lbl-margin-usage">
            {percentage.isFinite() ? writeUsage(percentage) : '-'}
          </Text>
        </Box>
      </Box>
      <UsageBar percentage={percentage} />
      <Box height={24}>
        <Limit at={K_WARNING_MARGIN_THRESHOLD_PERCENT} color="inkWarning">
          {t('pro.futures.margin_usage.at_risk.limit')}
        </Limit>
        <Limit at={100} color="inkDanger">
          {t('pro.futures.margin_usage.liquidation.limit')}
        </Limit>
      </Box>
    </Box>
  );
}

/** A mark on the bar with its name before it. */
const Limit = ({ at, color, children }: { at: number; color: ColorToken; children: string }) => (
  <Box
    position="absolute"
    top={-8}
    right={`${100 - at}%`}
    height={28}
    borderRightWidth={1}
    borderColor={color}
    justifyContent="flex-end"
    pr="xxxs"
  >
    <Text variant="label10" color="inkTertiary">
      {children}
    </Text>
  </Box>
);
