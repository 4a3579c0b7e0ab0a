/*
 * Renders a small pressable badge with the share of margin in use and, if asked, a thin bar below
 * it. The share comes from usePerpsMargin and goes through the helpers in `usage`, which turn it
 * into colours and text. Visible figure and accessibility label use the same string, so hiding the
 * figure hides it from screen readers too.
 */
import { K_MARGIN_USAGE_TEXT } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { AlertFilled } from 'packages/icons/AlertFilled';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { usePerpsKYC } from '../kyc/usePerpsKYC';
import { openMarginDetails } from './PerpsMarginDetailBottomSheet';
import { UsageBar } from './UsageBar';
import { isNearLiquidation, marginUsageColors, usePerpsMargin, writeUsage } from './usage';

type Props = {
  /** The customer hides their figures. */
  isObfuscated?: boolean;
  /** Runs before the details open. */
  onPress?: () => void;
  withProgressBar?: boolean;
};

/** How much of a customer's margin is in use, for whoever has a futures wallet. A press tells all about it. */
export function MarginUsageIndicator({ isObfuscated = false, onPress, withProgressBar = false }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { perpsData } = usePerpsKYC();
  // For a customer who isn't approved, the badge waits for a margin balance other than zero, so it
  // stays away while the data loads. `abs()` lets a negative balance count as well.
  const { data } = usePerpsMargin();
  // Who is being verified again still has their positions.
  if (perpsData?.status !== 'approved' && !data?.total.marginBalance.abs().gt(0)) return null;

  // Hiding drops the number itself, not just its text. Colours, alert icon and bar then fall back
  // to their neutral look and can't betray how high the usage is.
  const percentage = isObfuscated ? undefined : data?.percentage;
  const { background, ink, fill } = marginUsageColors(percentage);
  // Dots when hidden, a dash while there is no finite share, else text such as "42.5%".
  const usage = isObfuscated ? '•••' : percentage?.isFinite() ? writeUsage(percentage) : '-';
  return (
    <TouchableOpacity
      hitSlop={12}
      onPress={() => {
        onPress?.();
        openMarginDetails();
      }}
      accessibilityLabel={`${t('pro.futures.margin_usage.label')}: ${usage}`}
      testID="btn-mu"
    >
      <Box flexDirection="row" alignItems="center" gap="xxxs" bg={background} borderRadius="xxs" px="xxxs" py={3}>
        {percentage && isNearLiquidation(percentage) && (
          <AlertFilled width={12} height={12} color={colors[fill]} aria-hidden />
        )}
        <Box borderWidth={1} borderColor={ink} borderRadius={3} px={2} bg="canvasPrimary">
          <Text variant="label10" fontFamily="Inter-SemiBold" color={ink}>
            {K_MARGIN_USAGE_TEXT}
          </Text>
        </Box>
        <Text variant="label10" fontFamily="Inter-SemiBold" color={ink}>
          {usage}
        </Text>
      </Box>
      {withProgressBar && (
        <Box mt={3} width={64}>
          <UsageBar percentage={percentage} height={3} />
        </Box>
      )}
    </TouchableOpacity>
  );
}
