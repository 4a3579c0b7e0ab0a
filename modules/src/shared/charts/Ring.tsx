import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Circle, Svg } from 'react-native-svg';
import { sliceAt } from './sliceAt';

type Slice = { id: string; value: number; color: string };

type RingProps = {
  /** In their order, clockwise from the top. */
  slices: readonly Slice[];
  size: number;
  /** The part of the radius that stays free in the middle. */
  hole: number;
  /** That slice stands out. */
  selected?: string;
  /** Without a slice when the tap meets none. Who has no finger to tap with chooses from the list beside the ring. */
  onSelect?: (id: string | undefined) => void;
  testID?: string;
  /** Stands in the middle. */
  children?: ReactNode;
};

/** How far the selected slice moves out, as a part of the size. */
const STEP = 0.05;

/** How a whole is shared out. */
export function Ring({ slices, size, hole, selected, onSelect, testID, children }: RingProps) {
  const outer = size * (0.5 - STEP);
  const width = outer * (1 - hole);
  const radius = outer - width / 2;
  const length = 2 * Math.PI * radius;
  const total = slices.reduce((sum, { value }) => sum + value, 0) || 1;

  let turned = 0;
  const arcs = slices.map((slice) => {
    const start = turned;
    turned += slice.value / total;
    return { ...slice, start, end: turned };
  });
  const tap = Gesture.Tap()
    .runOnJS(true)
    .onEnd(({ x, y }) => onSelect?.(sliceAt(arcs, { x: x - size / 2, y: y - size / 2 }, outer - width, outer)?.id));

  return (
    <GestureDetector gesture={tap} touchAction="pan-y">
      <View testID={testID} style={[styles.ring, { width: size, height: size }]}>
        <Svg width={size} height={size} viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`} style={styles.drawing}>
          {arcs.map(({ id, color, start, end }) => {
            const middle = Math.PI * (start + end);
            const step = id === selected && slices.length > 1 ? size * STEP : 0;
            const place = `translate(${step * Math.sin(middle)} ${-step * Math.cos(middle)})`;
            return (
              <Circle
                key={id}
                r={radius}
                fill="none"
                stroke={color}
                strokeWidth={width}
                strokeDasharray={`${(end - start) * length} ${length}`}
                transform={`${place} rotate(${start * 360 - 90})`}
              />
            );
          })}
        </Svg>
        {children}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  drawing: { position: 'absolute' },
});
