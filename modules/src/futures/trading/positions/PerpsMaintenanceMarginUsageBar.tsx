/*
 * Draws a bar for the margin usage, with this position's part in solid colour and the rest in
 * stripes, above a line with the same facts in figures. One set of colours, chosen by the usage,
 * runs through the bar, the dot and the badge. Hiding amounts removes usage and share before
 * anything is computed, so the bar stays an empty track.
 */
import { K_DEFAULT_USDT_DP, K_MARGIN_USAGE_TEXT, K_PERPS_MARGIN_LINKS } from 'modules/pro/core/public';
import { HiddenAmount } from 'modules/shared/amount/HiddenAmount';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import Svg, { Path } from 'react-native-svg';
import { marginUsageColors, writeUsage } from '../../margin/usage';
import { explain } from '../controls/explain';

type Props = {
  /** What this position needs to stay open. */
  margin: Decimal;
  /** How much of all margin is in use, in percent, and this position's part of it. Unknown until the wallet is. */
  usage: Decimal | undefined;
  /**
   * A part of the usage, not of 100: with a usage of 40 and a share of 15, the others take 25.
   */
  share: Decimal | undefined;
  asset: string;
  isHidden?: boolean;
  /** How many decimals the usage has. */
  decimals?: number;
};

/**
 * The track's height. The fences are twice as high, and so is the box that centres both.
 */
const HEIGHT = 6;
/**
 * Each stroke starts at y 7 and runs 8 to the right and 8 up, so it crosses the full height of 6
 * and leaves no gap at the edges. With 96 strokes 6 apart the pattern spans 576, the width of the
 * Svg below; change them together. The box around it cuts off what is too much.
 */
const STRIPES = Array.from({ length: 96 }, (_, index) => `M${index * 6} 7l8-8`).join('');

const explainUsage = () =>
  explain({
    title: 'pro.futures.maint_margin_usage.bottomsheet.title',
    text: 'pro.futures.maint_margin_usage.bottomsheet.desc',
    article: { label: 'pro.futures.margin_cost.bottomsheet.cta2', links: K_PERPS_MARGIN_LINKS },
  });

/** How much of the margin a position takes, and how much the others take beside it. */
export function PerpsMaintenanceMarginUsageBar({ margin, asset, decimals, isHidden = false, ...known }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Hidden means unknown from here on, so that neither widths nor colours give the figures away.
  const { usage, share } = isHidden ? {} : known;
  const { ink, fill, background } = marginUsageColors(usage);
  // Widths in percent. The usage is capped at 100 before the share is taken off: 130 with a share
  // of 30 leaves 70 for the others. The lower bound of 0 prevents a negative width where the share
  // exceeds the capped usage. Without a share, the whole usage goes to the others.
  const own = share?.toNumber() ?? 0;
  const others = Math.max(0, Math.min(100, usage?.toNumber() ?? 0) - own);
  // One element placed twice, so that it marks both ends of this position's part.
  const fence = <Box width={1} height={2 * HEIGHT} bg={fill} />;
  return (
    <Box gap="xxxs">
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        alignSelf="flex-start"
        gap="xxxs"
        hitSlop={12}
        onPress={explainUsage}
      >
        <Text variant="label10" color="inkTertiary">
          {t('pro.futures.positions.maint_margin_usage.label', { token: asset })}
        </Text>
        <HelpOutline width={10} height={10} color={colors.inkTertiary} aria-hidden />
      </TouchableOpacity>
      <Box height={2 * HEIGHT} justifyContent="center" aria-hidden testID="lbl-position-usage-bar">
        <Box height={HEIGHT} borderRadius={2} bg="canvasSecondary" />
        {usage?.gt(0) && (
          <Box position="absolute" left={0} right={0} flexDirection="row" alignItems="center">
            {fence}
            <Box width={`${own}%`} height={HEIGHT} bg={fill} />
            {fence}
            <Box width={`${others}%`} height={HEIGHT} bg={fill} overflow="hidden">
              <Svg width={576} height={HEIGHT}>
                <Path d={STRIPES} stroke={colors[background]} strokeWidth={2} />
              </Svg>
            </Box>
          </Box>
        )}
      </Box>
      <Box flexDirection="row" alignItems="center" gap="xxs">
        <Box width={4} height={4} borderRadius="full" bg={fill} />
        <Text variant="label10" color="inkSecondary" flex={1}>
          {`${t('pro.futures.positions.this_pos.label')} `}
          <Text fontFamily="Inter-Medium" color="inkPrimary">
            {isHidden ? <HiddenAmount /> : margin.toFormat(K_DEFAULT_USDT_DP)}
          </Text>
          {share && ` (${share.toFormat(1)}%)`}
        </Text>
        <Box borderWidth={1} borderColor={ink} borderRadius={3} px="xxxs">
          <Text variant="label10" fontFamily="Inter-SemiBold" color={ink}>
            {`${K_MARGIN_USAGE_TEXT} `}
            {isHidden ? <HiddenAmount length={3} /> : usage?.isFinite() ? writeUsage(usage, decimals) : '-'}
          </Text>
        </Box>
      </Box>
    </Box>
  );
}
