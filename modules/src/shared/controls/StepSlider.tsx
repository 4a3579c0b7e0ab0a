/*
 * Turns drags, taps, keys and accessibility actions on a track into numbers for `onValueChange`.
 * The caller keeps the value, and the knob is drawn from `value` alone, so it moves when the new
 * one comes back. Fingers go through `begin` and `follow`, which round to steps and skip repeats;
 * keys and actions go straight to `change`, which only clamps. Refs hold the track's width and the
 * number reported last, as the gestures need both without a new drawing.
 */
import { Box, Text } from 'packages/tessel-ui';
import { memo, useEffectEvent, useRef, useState } from 'react';
import type { ViewProps } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

/**
 * Half of it is the margin at both sides, which leaves the knob room at the ends of the track.
 */
const THUMB = 14;

type Props = {
  /** It is only shown: a value between two steps stays what it is. */
  value: number;
  /** Called when a finger, the mouse or a key moves the knob, and not when `value` changes. */
  onValueChange: (value: number) => void;
  min?: number;
  /**
   * Has to be greater than `min`, as `placeOf` divides by the difference.
   */
  max?: number;
  step: number;
  /** Values that are marked on the track. */
  marks: readonly number[];
  /** What is chosen here, for those who hear it. */
  label: string;
  testIDOfMark?: (place: number) => string;
};

/** A choice of per cent that is drawn along a track, step by step. */
export const StepSlider = memo(function StepSlider({
  value,
  onValueChange,
  min = 0,
  max = 100,
  step,
  marks,
  label,
  testIDOfMark,
}: Props) {
  const [isHeld, setIsHeld] = useState(false);
  // 0 until the first layout, and until then `follow` reports nothing.
  const width = useRef(0);
  const last = useRef(value);
  const within = (wanted: number) => Math.min(max, Math.max(min, wanted));
  const placeOf = (some: number) => `${((some - min) / (max - min)) * 100}%` as const;

  // Does not round: with steps of 5, 33 goes to 38 by key, and 97 goes to 102, which is cut to
  // 100.
  const change = (next: number) => {
    last.current = within(next);
    onValueChange(last.current);
  };
  // An effect event, so that the gestures made once still meet the props of the latest render.
  const follow = useEffectEvent((x: number) => {
    // Counts whole steps from `min`: from 0 to 100 by 25 on a width of 200, x = 70 is 1.4 steps,
    // so 1 step and 25.
    const next = within(min + Math.round((x / width.current) * ((max - min) / step)) * step);
    if (width.current && next !== last.current) change(next);
  });
  const begin = useEffectEvent((x: number) => {
    // `value` may have changed from outside since the last touch, so repeats are judged against
    // what is shown now.
    last.current = value;
    follow(x);
  });
  // Made once: a browser takes its time to learn new ones, and the slider may move with every key in a field.
  const [gesture] = useState(() => {
    const drag = Gesture.Pan()
      .activeOffsetX([-4, 4])
      .failOffsetY([-12, 12])
      .runOnJS(true)
      .onStart(({ x }) => {
        setIsHeld(true);
        begin(x);
      })
      .onUpdate(({ x }) => follow(x))
      .onFinalize(() => setIsHeld(false));
    const tap = Gesture.Tap()
      .runOnJS(true)
      .onEnd(({ x }) => begin(x));
    // The tap has to wait until the drag has failed, so one touch never counts as both.
    return Gesture.Exclusive(drag, tap);
  });

  const keys: Record<string, number | undefined> = {
    ArrowRight: value + step,
    ArrowUp: value + step,
    ArrowLeft: value - step,
    ArrowDown: value - step,
    Home: min,
    End: max,
  };
  const onKeyDown: ViewProps['onKeyDown'] = (event) => {
    const next = keys[event.nativeEvent.key];
    if (next === undefined) return;
    // Otherwise the arrows, Home and End would scroll the page as well.
    event.preventDefault();
    change(next);
  };

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Box
        height={32}
        mx={THUMB / 2}
        justifyContent="center"
        onLayout={({ nativeEvent }) => {
          width.current = nativeEvent.layout.width;
        }}
        accessible
        accessibilityRole="adjustable"
        tabIndex={0}
        accessibilityLabel={label}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={value}
        aria-valuetext={`${value}%`}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          change(value + (nativeEvent.actionName === 'increment' ? step : -step))
        }
        onKeyDown={onKeyDown}
      >
        <Box height={2} bg="canvasOutline">
          <Box height={2} width={placeOf(value)} bg="inkPrimary" />
        </Box>
        {marks.map((mark, place) => (
          <Box
            key={mark}
            position="absolute"
            left={placeOf(mark)}
            width={8}
            height={8}
            ml={-4}
            borderWidth={1}
            borderColor={mark <= value ? 'inkPrimary' : 'canvasOutline'}
            bg={mark <= value ? 'inkPrimary' : 'canvasPrimary'}
            style={{ transform: [{ rotate: '45deg' }] }}
            testID={testIDOfMark?.(place)}
          />
        ))}
        <Box
          position="absolute"
          left={placeOf(value)}
          width={THUMB}
          height={THUMB}
          ml={-THUMB / 2}
          borderRadius="full"
          borderWidth={2}
          borderColor="inkPrimary"
          bg="canvasPrimary"
        />
        {isHeld && (
          <Box
            position="absolute"
            left={placeOf(value)}
            bottom={26}
            width={36}
            height={22}
            ml={-18}
            alignItems="center"
            justifyContent="center"
            borderRadius="xxs"
            bg="inkPrimary"
            pointerEvents="none"
          >
            <Text variant="label10" fontFamily="Inter-SemiBold" color="canvasPrimary">
              {`${value}%`}
            </Text>
          </Box>
        )}
      </Box>
    </GestureDetector>
  );
});
