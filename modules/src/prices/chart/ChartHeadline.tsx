/*
 * Draws the text above a price chart in two forms: a headline for the latest or selected price,
 * and a small table for one candle. The caller picks the form and passes the numbers in.
 * PriceHeadline hands the latest price to usePriceTint, whose animated style colours Price through
 * TintedText; a selected point is drawn without that style.
 */
import { DiffPriceText } from 'modules/coins/public';
import type { CandlePoint } from 'modules/shared/charts/ChartPoint';
import { formatMoment } from 'modules/shared/charts/formatMoment';
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useEffect, useRef } from 'react';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { priceText } from './chartPoints';
import { useEstimationPriceInfoPopups } from './useEstimationPriceInfoPopups';

type PriceHeadlineProps = {
  name: string;
  /** Undefined while it is not known. */
  latestPrice: number | undefined;
  /** Where the change is counted from. */
  first: CandlePoint | undefined;
  /** Under the finger. */
  selected: CandlePoint | undefined;
  /**
   * True puts a small icon beside the label, false a larger one at the far edge.
   */
  isHelpSmall: boolean;
};

/** The price of the moment, or the one that a finger points at, and how far it is from the beginning of the line. */
export function PriceHeadline({ name, latestPrice, first, selected, isHelpSmall }: PriceHeadlineProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { show } = useEstimationPriceInfoPopups();
  // Called during a selection too, since hooks must run on each render; the flag keeps it from
  // tinting or recording prices meanwhile.
  const tint = usePriceTint(latestPrice, selected !== undefined);
  const help = (size: number) => <HelpOutline width={size} height={size} color={colors.inkTertiary} aria-hidden />;
  return (
    <TouchableOpacity flex={1} flexDirection="row" alignItems="center" onPress={show}>
      <Box flex={1}>
        <Box flexDirection="row" alignItems="center" gap="xxs">
          <Text variant="label12" color="inkTertiary">
            {selected ? formatMoment(selected.date) : t('portfolio.label.token_price', { token_name: name })}
          </Text>
          {isHelpSmall && help(12)}
        </Box>
        {selected || latestPrice ? (
          <Price text={selected?.marker ?? priceText(latestPrice!)} tint={selected ? undefined : tint} />
        ) : (
          <Text variant="label16" lineHeight={34}>
            {t('loading.general')}
          </Text>
        )}
        {/* Keeps its place while there is nothing to compare with. */}
        <Box minHeight={20}>
          <DiffPriceText currentPrice={selected?.close ?? latestPrice} diffPrice={first?.open} arrowSize={20} />
        </Box>
      </Box>
      {!isHelpSmall && help(24)}
    </TouchableOpacity>
  );
}

/**
 * Reanimated can drive a style only on a component wrapped like this.
 */
const TintedText = Animated.createAnimatedComponent(ShrinkingText);

/**
 * Expects text that begins with "Rp ". Those three characters are cut off and the currency is
 * drawn again in smaller, paler type, so "Rp 1.842" leaves "1.842" for the large part.
 */
function Price({ text, tint }: { text: string; tint: ReturnType<typeof usePriceTint> | undefined }) {
  return (
    <TintedText variant="h1" css={line} style={tint} testID="lbl-market-price">
      <Text fontSize={16} color="inkTertiary">
        Rp{' '}
      </Text>
      {text.slice('Rp '.length)}
    </TintedText>
  );
}

/**
 * The same line height as the loading text in PriceHeadline, so the headline does not jump when
 * the price arrives.
 */
const line = { lineHeight: 34 };
const HOLD_MS = 1000;
const FADE_MS = 1000;

/** Green for a moment when the price has risen, red when it has fallen; never while the customer reads another one. */
function usePriceTint(price: number | undefined, isReading: boolean) {
  const { colors } = useTheme();
  const tint = useSharedValue(0);
  // The last price seen outside a selection. A ref, because recording it must not cause another
  // render.
  const last = useRef<number>(undefined);
  useEffect(() => {
    if (isReading || !price || price === last.current) return;
    if (last.current) {
      // From 100 to 105 the value jumps to 1, stays there for HOLD_MS, then runs back to 0 during
      // FADE_MS. From 105 to 100 it starts at -1. A change that comes in between replaces the
      // running sequence.
      const to = price > last.current ? 1 : -1;
      tint.value = withSequence(
        withTiming(to, { duration: 0 }),
        withDelay(HOLD_MS, withTiming(0, { duration: FADE_MS })),
      );
    }
    // The first known price is only recorded, as there is nothing to compare it with. Prices that
    // arrive during a selection are not recorded, so after it the newest is compared with the one
    // from before.
    last.current = price;
  }, [price, isReading, tint]);
  return useAnimatedStyle(() => ({
    color: interpolateColor(tint.value, [-1, 0, 1], [colors.alertDanger, colors.inkPrimary, colors.alertSuccess]),
  }));
}

/** All that a candle under the finger says. */
export function CandleHeadline({ candle, span }: { candle: CandlePoint; span: string | undefined }) {
  const { date, open, high, low, close } = candle;
  // The change shown here is the candle's own, from its open to its close; PriceHeadline counts
  // from the open of the first point instead.
  return (
    <Box flex={1} flexDirection="row" gap="m" testID="candle-headline">
      <Box flex={1} gap="xxs">
        <Text variant="label12" color="inkTertiary">
          {formatMoment(date)}
        </Text>
        <CandlePrice name="Open" price={open} />
        <CandlePrice name="Close" price={close} />
      </Box>
      <Box flex={1} gap="xxs">
        <Box flexDirection="row" justifyContent="space-between">
          <Text variant="label12" color="inkTertiary">{`${span} Candle`}</Text>
          <DiffPriceText variant="label12" currentPrice={close} diffPrice={open} arrowSize={16} />
        </Box>
        <CandlePrice name="High" price={high} />
        <CandlePrice name="Low" price={low} />
      </Box>
    </Box>
  );
}

/**
 * The price may shrink, so a long one does not push its name out of the row.
 */
const CandlePrice = ({ name, price }: { name: string; price: number }) => (
  <Box flexDirection="row" justifyContent="space-between" gap="xxs">
    <Text variant="label12">{name}</Text>
    <ShrinkingText variant="label12" color="inkSecondary" flexShrink={1}>
      {priceText(price)}
    </ShrinkingText>
  </Box>
);
