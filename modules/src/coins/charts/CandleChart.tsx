/*
 * Draws candles as three SVG paths, one for each colour, under a cover that slides away to the
 * right and a cross that follows the finger. The layout is worked out while rendering; the
 * finger's worklets then write its place into the shared values `x` and `y`, which move the cross
 * without rendering the chart again. The price label listens to the same two values and keeps the
 * price in its own state.
 */
import { replaceEqualDeep } from '@tanstack/react-query';
import type { CandlePoint } from 'modules/shared/charts/ChartPoint';
import { keepsFinger, type ReadingHandlers, useReadingFinger } from 'modules/shared/charts/useReadingFinger';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { formatIDRAmount } from 'packages/utils/formatAmount';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { formatRupiah } from '../amounts/formats';

type CandleChartProps = ReadingHandlers & {
  data?: readonly CandlePoint[];
  height?: number;
  /** The width of the place that it stands in: the page, unless given. */
  width?: number;
};

/** Above and below the candles; a line keeps its labels within its height. */
export const CANDLE_ROOM = 24;
/**
 * Taken off the width on both sides and given back as the chart's outer margin, so the two must
 * stay equal.
 */
const MARGIN = 8;
const ENTRY_MS = 750;
/** How much of the step from candle to candle its body fills; the rest is air. */
const BODY = 0.7;

/**
 * `replaceEqualDeep` returns its first argument when the contents are equal, so the same candles
 * in a new array draw nothing. Functions are compared by identity: a handler made anew in each
 * render of the host defeats this.
 */
const isSame = (before: CandleChartProps, after: CandleChartProps) => replaceEqualDeep(before, after) === before;

/** Candles of one colour are one path: a year of them costs no more than a day. */
function drawCandles(data: readonly CandlePoint[], step: number, toY: (value: number) => number) {
  const paths = { rising: '', falling: '', still: '' };
  data.forEach(({ open, high, low, close }, index) => {
    // With a step of 10 the first candle stands at 5 and the second at 15; `indexAt` and `moveTo`
    // below count on the same half step.
    const middle = (index + 0.5) * step;
    const half = (step * BODY) / 2;
    // Heights grow downwards, so the greater of the two prices gives the upper edge.
    const top = toY(Math.max(open, close));
    const bottom = toY(Math.min(open, close));
    const kind = close > open ? 'rising' : close < open ? 'falling' : 'still';
    // The wick, from high to low. It has no area, so it shows by the path's stroke and not by its
    // fill.
    paths[kind] += `M${middle.toFixed(1)} ${toY(high).toFixed(1)}V${toY(low).toFixed(1)}`;
    // The body, clockwise from its top left corner: `h` is a relative move, `V` goes to an
    // absolute height. Where open equals close it is flat, and the stroke leaves a dash.
    paths[kind] +=
      `M${(middle - half).toFixed(1)} ${top.toFixed(1)}h${(2 * half).toFixed(1)}V${bottom.toFixed(1)}h${(-2 * half).toFixed(1)}Z`;
  });
  return paths;
}

/** Candles, and a cross under the finger that reads their prices. */
export const CandleChart = memo(function CandleChart({
  data = [],
  height = 200,
  width,
  onDrag,
  onDragEnd,
}: CandleChartProps) {
  const { colors } = useTheme();
  const column = useColumnWidth();
  const chartWidth = (width ?? column) - 2 * MARGIN;
  const chartHeight = height + CANDLE_ROOM;
  const count = data.length;
  // At least one, so that an empty chart doesn't divide by zero.
  const step = chartWidth / Math.max(count, 1);
  // Without candles this is -Infinity and `lowest` is Infinity; the return for an empty chart
  // comes before they are used for drawing.
  const highest = Math.max(...data.map(({ high }) => high));
  const lowest = Math.min(...data.map(({ low }) => low));
  // A hair of room at both ends. It also keeps `toY` from dividing by zero when all prices are
  // equal: at 100 the ends are 100.01 and 99.99, and the candle lies halfway.
  const top = highest * 1.0001;
  const bottom = lowest * 0.9999;

  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const { gesture, isReading } = useReadingFinger({
    indexAt: (at) => {
      'worklet';
      // The candle whose middle is nearest, or -1 beside the chart. For 30 candles on a width of
      // 300, a finger at 47 gives 4.7 - 0.5, rounded to 4. Without candles the result is 0, which
      // the next line turns into -1.
      const index = at < 0 || at >= chartWidth ? -1 : Math.round((at / chartWidth) * count - 0.5);
      return index < count ? index : -1;
    },
    moveTo: (index, _x, at) => {
      'worklet';
      // Sideways the cross jumps from candle to candle; its height follows the finger freely, held
      // within the chart.
      x.value = (index + 0.5) * step;
      y.value = Math.min(chartHeight, Math.max(0, at));
    },
    onDrag,
    onDragEnd,
  });
  const shown = useAnimatedStyle(() => ({ opacity: isReading.value ? 1 : 0 }));
  const upright = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }] }));
  const level = useAnimatedStyle(() => ({ transform: [{ translateY: y.value }] }));

  // Uncovers the candles from left to right.
  const cover = useSharedValue(0);
  // The first date stands for the period, so a new price at the end of the same candles doesn't
  // play the entry again.
  const period = data[0]?.date;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each period that it shows
  useEffect(() => {
    // Back over the candles first, or a second period would start with the cover already gone.
    cover.value = 0;
    cover.value = withTiming(1, { duration: ENTRY_MS, easing: Easing.inOut(Easing.poly(4)) });
  }, [cover, period]);
  const covered = useAnimatedStyle(() => ({ transform: [{ translateX: cover.value * chartWidth }] }));

  // Stands after the hooks, as React needs the same hooks in every render. The empty view keeps
  // the height, so the page doesn't jump when candles arrive.
  if (count === 0) return <View style={{ height: chartHeight }} />;
  const toY = (value: number) => ((top - value) / (top - bottom)) * chartHeight;
  const paths = drawCandles(data, step, toY);
  const line = { backgroundColor: colors.inkTertiary };

  // The order of the layers counts: the cover hides the candles but lies below the cross, which
  // can thus be read during the entry.
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View {...keepsFinger} style={[styles.chart, { height: chartHeight, width: chartWidth }]}>
        <Svg width={chartWidth} height={chartHeight}>
          <Path d={paths.rising} fill={colors.alertSuccess} stroke={colors.alertSuccess} />
          <Path d={paths.falling} fill={colors.alertDanger} stroke={colors.alertDanger} />
          <Path d={paths.still} fill={colors.inkTertiary} stroke={colors.inkTertiary} />
        </Svg>
        <Animated.View
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, { backgroundColor: colors.canvasPrimary }, covered]}
        />
        <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, shown]}>
          <Animated.View style={[styles.upright, line, upright]} />
          <Animated.View style={[styles.level, level]}>
            <View style={[styles.levelLine, line]} />
            <PriceLabel x={x} y={y} {...{ chartWidth, chartHeight, highest, lowest }} />
          </Animated.View>
        </Animated.View>
      </View>
    </GestureDetector>
  );
}, isSame);

/** In whole rupiah, but for coins of which many cost one. */
const priceAt = (price: number) =>
  price < 10 ? `Rp ${formatIDRAmount(price)}` : formatRupiah(bn(price).dp(0, bn.ROUND_HALF_UP));

type PriceLabelProps = {
  x: SharedValue<number>;
  y: SharedValue<number>;
  chartWidth: number;
  chartHeight: number;
  highest: number;
  lowest: number;
};

/** The price at the finger's height, on the side that the finger leaves free. Only this is drawn while it moves. */
function PriceLabel({ x, y, chartWidth, chartHeight, highest, lowest }: PriceLabelProps) {
  const [price, setPrice] = useState(0);
  const [isLeft, setIsLeft] = useState(false);
  // Turns the height back into a price: between 100 and 200 on a height of 224, a finger at 56
  // reads 175. The setters belong to React's thread, hence `scheduleOnRN`.
  useAnimatedReaction(
    () => ({ value: ((highest - lowest) / chartHeight) * (chartHeight - y.value) + lowest, at: x.value }),
    ({ value, at }) => {
      scheduleOnRN(setPrice, value);
      // From 30% of the width on, the label goes to the left edge; nearer to that edge the finger
      // would cover it.
      scheduleOnRN(setIsLeft, at >= chartWidth * 0.3);
    },
  );
  return (
    <View style={[styles.label, isLeft ? styles.left : styles.right]}>
      <View style={styles.pointer}>
        <Box width={8} height={8} bg="canvasSecondary" style={styles.square} />
      </View>
      <Box bg="canvasSecondary" borderRadius="xxs" px="xs" py="xxs">
        <Text variant="label12">{priceAt(price)}</Text>
      </Box>
    </View>
  );
}

/**
 * `level` is 40 high and starts at -20, so its centred line lies at the finger's height. The
 * margins of -4 take up the pointer's width of 8, which leaves half of the turned square showing
 * beside the label.
 */
const styles = StyleSheet.create({
  chart: { overflow: 'hidden', marginHorizontal: MARGIN },
  upright: { position: 'absolute', top: 0, bottom: 0, width: 1, opacity: 0.8 },
  level: { position: 'absolute', top: -20, left: 0, right: 0, height: 40, justifyContent: 'center' },
  levelLine: { height: 1, opacity: 0.8 },
  label: { position: 'absolute', alignItems: 'center' },
  left: { left: 0, flexDirection: 'row-reverse' },
  right: { right: 0, flexDirection: 'row' },
  pointer: { marginHorizontal: -4 },
  square: { transform: [{ rotate: '45deg' }] },
});
