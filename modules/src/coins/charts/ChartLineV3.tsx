/*
 * Draws a series of values as one line scaled to the space it gets, labels its highest and lowest
 * point and marks its end with a glowing dot. Places are worked out in each render and copied to a
 * shared value, from which the finger's worklets pick the nearest point. They move a guide, a dot
 * and a veil over the part behind the finger, all without rendering again. Sizes depend on each
 * other: the labels and the end dot take their room from the given height and width.
 */
import { replaceEqualDeep } from '@tanstack/react-query';
import type { ChartPoint } from 'modules/shared/charts/ChartPoint';
import { PointView } from 'modules/shared/charts/PointView';
import { keepsFinger, type ReadingHandlers, useReadingFinger } from 'modules/shared/charts/useReadingFinger';
import { useTheme } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';
import { getVisibleColor } from 'packages/tessel-ui/theme/readability';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Line, Path, Svg } from 'react-native-svg';
import { BalanceText } from '../amounts/BalanceText';

type ChartLineV3Props = ReadingHandlers & {
  /**
   * Drawn from left to right with even steps, whatever time lies between the points. The last one
   * carries the dot.
   */
  data: readonly ChartPoint[];
  /** The colour of the line and of all that marks a point on it. */
  color: string | undefined;
  fontColor?: TextProps['color'];
  /**
   * Includes the room for both labels: of 200, the line itself gets 152.
   */
  height: number;
  /**
   * Includes the room for the dot at the end; the width of the column, unless given.
   */
  width?: number;
  /** What the part behind the finger fades into: the colour of the page. */
  backgroundColor?: string;
  /** Hides the labels while the customer hides balances. */
  enableObfuscation?: boolean;
  /** The labels of the highest and lowest value, and the dot at the end. */
  isShowPointView?: boolean;
  testIDChart?: string;
  testIDLabelMax?: string;
  /**
   * Finds nothing on a flat line, which has just the upper label.
   */
  testIDLabelMin?: string;
};

/** Above and below the line lie its two labels, and at its end there is room for the dot. */
const LABEL = 24;
const END = 16;
const PEN = 2;
/** Keeps a label at the left end off the edge of the screen. */
const EDGE = 16;
/**
 * The dot under the finger; the one at the line's end is sized by `HALO`, its core being half as
 * wide.
 */
const DOT = 12;
const HALO = 20;
const HALO_OPACITY = 0.2;

/**
 * Equal points in a new array draw nothing again. Points changed in place go unnoticed, since it
 * is then the same array: hosts must pass a new one.
 */
const isSame = (before: ChartLineV3Props, after: ChartLineV3Props) => replaceEqualDeep(before, after) === before;

/** One line from edge to edge. A finger on it reads the points; the host shows what they say. */
export const ChartLineV3 = memo(function ChartLineV3({
  data,
  color: givenColor,
  fontColor,
  height,
  width,
  backgroundColor,
  enableObfuscation,
  isShowPointView = true,
  onDrag,
  onDragEnd,
  testIDChart,
  testIDLabelMax,
  testIDLabelMin,
}: ChartLineV3Props) {
  const { colors } = useTheme();
  const color = getVisibleColor(givenColor, { colors });
  const column = useColumnWidth();
  const chartWidth = (width ?? column) - END;
  const chartHeight = height - 2 * LABEL;

  const values = data.map(({ y }) => y);
  const highest = Math.max(...values);
  const lowest = Math.min(...values);
  const steps = data.length - 1;
  // Five points on a width of 300 stand at 0, 75, 150, 225 and 300. A single point goes to the
  // right end, where the latest value belongs.
  const toX = (index: number) => (steps > 0 ? (index * chartWidth) / steps : chartWidth);
  // The highest value lies at 0 and the lowest at the full height. If all are equal there is no
  // range to divide by, and the line lies at the bottom.
  const toY = (value: number) =>
    highest > lowest ? ((highest - value) / (highest - lowest)) * chartHeight : chartHeight;
  const places = values.map((value, index) => ({ x: toX(index), y: toY(value) }));

  // The finger's thread has its own copy of the points.
  const line = useSharedValue(places);
  // Without dependencies, as `places` is a new array in each render. A worklet that used an old
  // copy would put the dot beside the line.
  useEffect(() => {
    line.value = places;
  });

  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const { gesture, isReading } = useReadingFinger({
    indexAt: (at) => {
      'worklet';
      const end = line.value.length - 1;
      // The nearest point: with five on a width of 300, a finger at 130 gives 1.73, rounded to 2.
      // Beyond either end it stays on the last point there, so the room for the dot reads the
      // latest value. -1 means that there is nothing to read.
      return end < 0 ? -1 : Math.min(end, Math.max(0, Math.round((at / chartWidth) * end)));
    },
    moveTo: (index) => {
      'worklet';
      const place = line.value[index];
      // An index without a place leaves the marks where they were.
      if (!place) return;
      x.value = place.x;
      y.value = place.y;
    },
    onDrag,
    onDragEnd,
  });
  const shown = useAnimatedStyle(() => ({ opacity: isReading.value ? 1 : 0 }));
  // Moves both the veil and the guide: the veil is as wide as the chart, so shifted by `x` it
  // covers what lies to the right of the finger.
  const behind = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }] }));
  const onPoint = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }, { translateY: y.value }] }));

  // After the hooks, whose number must not change between renders. Below this there is at least
  // one point, on which the `!` marks rely.
  if (data.length === 0) return <View testID={testIDChart} style={{ height }} />;
  const first = places[0]!;
  const last = places[steps]!;
  // Gives "0.0 76.0L75.0 12.0", to which the drawing adds the leading "M". A single point makes no
  // line, and just the dot is seen.
  const path = places.map((place) => `${place.x.toFixed(1)} ${place.y.toFixed(1)}`).join('L');
  const area = { chartWidth, chartHeight, sizeW: steps, sizeH: highest - lowest };
  const label = { variant: 'label12', enableObfuscation, color: fontColor ?? 'inkTertiary' } as const;
  // The first of several equal values gets the label: for 3, 7, 7 that is index 1.
  const highestAt = values.indexOf(highest);
  const lowestAt = values.indexOf(lowest);

  // The line is drawn inside `area`, which starts `LABEL` below the top, while the finger's layer
  // fills the whole chart. That is why its dot starts at 24 - 6 = 18 from the top and -6 from the
  // left: its centre then falls on the point.
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View {...keepsFinger} testID={testIDChart} style={[styles.chart, { height, width: chartWidth + END }]}>
        <View style={[styles.area, { height: chartHeight, width: chartWidth }]}>
          {/* With room for the pen: what lies outside a drawing is missing in pictures of it. */}
          <Svg
            width={chartWidth + END}
            height={chartHeight + 2 * PEN}
            viewBox={`0 ${-PEN} ${chartWidth + END} ${chartHeight + 2 * PEN}`}
            style={styles.line}
          >
            <Line
              x1={0}
              x2={chartWidth + END}
              y1={first.y}
              y2={first.y}
              stroke={colors.inkTertiary}
              strokeDasharray="2 5"
              opacity={0.6}
            />
            <Path d={`M${path}`} stroke={color} strokeWidth={PEN} strokeLinejoin="round" fill="none" />
          </Svg>
          {isShowPointView ? (
            <>
              <PointView {...area} valueW={highestAt} isOverflow={false}>
                <View style={highest > lowest ? styles.above : styles.aboveFlat}>
                  <BalanceText {...label} testID={testIDLabelMax}>
                    {data[highestAt]!.marker}
                  </BalanceText>
                </View>
              </PointView>
              {highest > lowest && (
                <PointView {...area} valueW={lowestAt} valueH={highest - lowest} isOverflow={false}>
                  <View style={styles.below}>
                    <BalanceText {...label} testID={testIDLabelMin}>
                      {data[lowestAt]!.marker}
                    </BalanceText>
                  </View>
                </PointView>
              )}
              <LatestPoint color={color} left={last.x} top={last.y} />
            </>
          ) : null}
        </View>
        <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, shown]}>
          <Animated.View
            style={[
              StyleSheet.absoluteFill,
              styles.behind,
              { backgroundColor: backgroundColor ?? colors.canvasPrimary },
              behind,
            ]}
          />
          <Animated.View style={[styles.guide, { backgroundColor: color }, behind]} />
          <Animated.View
            style={[styles.dot, styles.ring, { backgroundColor: color, top: LABEL - DOT / 2, left: -DOT / 2 }, onPoint]}
          />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}, isSame);

/** Where the line is now. Its halo lights up whenever that changes. */
function LatestPoint({ color, left, top }: { color: string; left: number; top: number }) {
  const opacity = useSharedValue(HALO_OPACITY);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the place is what it answers to
  useEffect(() => {
    // Set at once, so that the fade starts from bright. It also runs when the dot first appears,
    // and when a new range moves the last point to another height; a new value at the same height
    // doesn't light it.
    opacity.value = 0.6;
    opacity.value = withTiming(HALO_OPACITY, { duration: 1000 });
  }, [opacity, top]);
  const lit = useAnimatedStyle(() => ({ opacity: opacity.value }));
  const fill = { backgroundColor: color };
  // Half the halo is taken off both ways to centre it on the point. It reaches 10 past the line's
  // end, within the 16 kept free there.
  return (
    <View pointerEvents="none" style={[styles.latest, { left: left - HALO / 2, top: top - HALO / 2 }]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.round, fill, lit]} />
      <View style={[styles.core, styles.round, fill]} />
    </View>
  );
}

/**
 * `line` is pulled up by `PEN` because its drawing begins that much above zero; changing one
 * without the other shifts the line against its dots and labels.
 */
const styles = StyleSheet.create({
  chart: { overflow: 'hidden' },
  area: { marginVertical: LABEL },
  line: { position: 'absolute', top: -PEN },
  above: { marginBottom: LABEL, paddingLeft: EDGE },
  aboveFlat: { paddingLeft: EDGE, transform: [{ translateY: -DOT }] },
  below: { marginTop: LABEL, paddingLeft: EDGE },
  behind: { opacity: 0.8 },
  guide: { position: 'absolute', width: 1, top: 0, bottom: 0, opacity: 0.8 },
  dot: { position: 'absolute', width: DOT, height: DOT, borderRadius: DOT / 2 },
  latest: { position: 'absolute', width: HALO, height: HALO, alignItems: 'center', justifyContent: 'center' },
  core: { width: HALO / 2, height: HALO / 2 },
  round: { borderRadius: HALO / 2 },
  ring: { borderWidth: 2, borderColor: '#FFF' },
});
