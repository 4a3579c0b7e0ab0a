/*
 * Draws several series as SVG lines over a common vertical scale, with a dot at the end of each.
 * All places are worked out during render from the values and the column width. While a finger is
 * on the chart, its position becomes an index in a shared value, and a guide line and one dot per
 * line follow that index without a new render. The end dots and the reading layer take turns by
 * opacity. The series need the same number of points, since one index is used for all of them.
 */
import type { ChartPoint } from 'modules/shared/charts/ChartPoint';
import { PointView } from 'modules/shared/charts/PointView';
import { keepsFinger, type ReadingHandlers, useReadingFinger } from 'modules/shared/charts/useReadingFinger';
import { useTheme } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
} from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';

/**
 * The colour also serves as the React key of the line and its dots, so no two series in one chart
 * may share a colour.
 */
export type ChartLineSeries = {
  /** A raw colour. */
  color: string;
  label: string;
  /**
   * Spaced evenly by position in the array. The date of a point has no influence on where it is
   * drawn.
   */
  values: ChartPoint[];
};

type Props = ReadingHandlers & { data?: ChartLineSeries[]; height?: number; testID?: string };
type Place = { x: number; y: number };

/** Room for the dots at both ends. */
const MARGIN = 24;
/**
 * Strip kept free on the right. The last point lies on the right edge of the drawing area, and
 * without the strip half of its dot would be cut off by the hidden overflow.
 */
const END = 16;
const DOT = 16;
const PEN = 1.5;
const UNVEILS_IN_MS = 750;
const easing = 'ease-in-out';

/** Several lines on one scale, point above point. A finger reads all of them at once. */
export const ChartLines = memo(function ChartLines({ data = [], height = 200, onDrag, onDragEnd, testID }: Props) {
  const { colors } = useTheme();
  const isCalm = useReducedMotion();
  const chartWidth = useColumnWidth() - END;
  const chartHeight = height + MARGIN;

  const all = data.flatMap(({ values }) => values.map(({ y }) => y));
  // The slack of 0.01 percent on both sides keeps a flat line of positive values drawable: if all
  // are 100, the scale runs from 99.99 to 100.01 and the line lies in the middle.
  const highest = Math.max(...all) * 1.0001;
  const lowest = Math.min(...all) * 0.9999;
  // Gaps between points, not points: 13 values make 12 steps.
  const steps = Math.max(...data.map(({ values }) => values.length)) - 1;
  // Screen coordinates grow downwards, so the highest value gets 0. On a scale from 100 to 300 and
  // a height of 224, the value 150 lies at 150 / 200 * 224 = 168. If all values are 0 there is no
  // range to divide by, and the line lies at the bottom.
  const toY = (value: number) =>
    highest > lowest ? ((highest - value) / (highest - lowest)) * chartHeight : chartHeight;
  // With a width of 360 and 12 steps, index 3 lies at 90. A single point has no steps and is put
  // at the right edge, where the newest value belongs.
  const toX = (index: number) => (steps > 0 ? (index * chartWidth) / steps : chartWidth);
  // The first line lies on top.
  const lines = [...data].reverse().map(({ color, values }) => ({
    color,
    places: values.map(({ y }, index): Place => ({ x: toX(index), y: toY(y) })),
    last: values.at(-1)?.y ?? lowest,
  }));

  // The index being read. As a shared value it can move the guide and the dots on the UI thread
  // without rendering the chart again.
  const read = useSharedValue(0);
  const { gesture, isReading } = useReadingFinger({
    // Rounds to the nearest point and keeps to the ends: with a width of 360 and 12 steps, x = 100
    // gives 3.33 and so index 3, while a finger left of the chart gives 0.
    indexAt: (x) => {
      'worklet';
      return Math.min(steps, Math.max(0, Math.round((x / chartWidth) * steps)));
    },
    moveTo: (index) => {
      'worklet';
      read.value = index;
    },
    onDrag,
    onDragEnd,
  });
  const whileReading = useAnimatedStyle(() => ({ opacity: isReading.value ? 1 : 0 }));
  const otherwise = useAnimatedStyle(() => ({ opacity: isReading.value ? 0 : 1 }));
  // Repeats the formula of `toX`, which is a plain function and can't be called from a worklet.
  // Change both together, or the guide leaves the dots.
  const guide = useAnimatedStyle(() => ({
    transform: [{ translateX: steps > 0 ? (read.value * chartWidth) / steps : chartWidth }],
  }));

  // Has to stay below the hooks, which must run in the same order on every render. The empty view
  // is as tall as the chart with its margins, so nothing moves when data arrives.
  if (all.length === 0) return <View testID={testID} style={{ height: chartHeight + MARGIN }} />;
  const area = { chartWidth, chartHeight, sizeW: steps, valueW: steps, sizeH: highest - lowest };
  const ring = { borderColor: colors.canvasPrimary };
  // The veil starts over the whole chart and slides right by its full width, which uncovers the
  // lines from left to right. The hidden overflow of the chart swallows it at the end.
  const unveiled = { from: { transform: [{ translateX: 0 }] }, to: { transform: [{ translateX: chartWidth + END }] } };
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View {...keepsFinger} testID={testID} style={[styles.chart, { width: chartWidth + END }]}>
        <View style={{ height: chartHeight, width: chartWidth, marginVertical: MARGIN / 2 }}>
          <Svg width={chartWidth} height={chartHeight} style={styles.lines}>
            {lines.map(({ color, places }) => (
              <Path
                key={color}
                d={`M${places.map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`}
                stroke={color}
                strokeWidth={PEN}
                strokeLinejoin="round"
                fill="none"
              />
            ))}
          </Svg>
          {!isCalm && (
            <Animated.View
              pointerEvents="none"
              style={[
                styles.veil,
                { backgroundColor: colors.canvasPrimary, animationName: unveiled },
                { animationDuration: UNVEILS_IN_MS, animationTimingFunction: easing, animationFillMode: 'forwards' },
              ]}
            />
          )}
          <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, otherwise]}>
            {lines.map(({ color, last }) => (
              <PointView key={color} {...area} valueH={highest - last}>
                <Animated.View style={[styles.dot, ring, { backgroundColor: color }, !isCalm && pulse]} />
              </PointView>
            ))}
          </Animated.View>
          <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, whileReading]}>
            <Animated.View style={[styles.guide, { backgroundColor: colors.inkPrimary }, guide]} />
            {lines.map(({ color, places }) => (
              <ReadDot key={color} places={places} index={read} style={[ring, { backgroundColor: color }]} />
            ))}
          </Animated.View>
        </View>
      </View>
    </GestureDetector>
  );
});

type ReadDotProps = { places: Place[]; index: SharedValue<number>; style: object };

/** On the point of its line that the finger reads. */
function ReadDot({ places, index, style }: ReadDotProps) {
  const onPoint = useAnimatedStyle(() => {
    // The fallback covers an index this line has no point for, which would otherwise break the
    // destructuring inside the worklet.
    const { x, y } = places[index.value] ?? { x: 0, y: 0 };
    // Moves by half a dot so that its centre, not its corner, is on the point: x = 90 gives 82
    // with a dot of 16.
    return { transform: [{ translateX: x - DOT / 2 }, { translateY: y - DOT / 2 }] };
  });
  return <Animated.View style={[styles.dot, styles.onLine, style, onPoint]} />;
}

const styles = StyleSheet.create({
  chart: { overflow: 'hidden' },
  lines: { overflow: 'visible' },
  veil: { position: 'absolute', top: -MARGIN, bottom: -MARGIN, left: 0, width: '120%' },
  guide: { position: 'absolute', width: 1, top: 0, bottom: 0, opacity: 0.8 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, borderWidth: 2 },
  onLine: { position: 'absolute', top: 0, left: 0 },
});

/** Fades in over and over. */
const pulse: object = {
  animationName: { from: { opacity: 0.2 }, to: { opacity: 1 } },
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationTimingFunction: easing,
};
