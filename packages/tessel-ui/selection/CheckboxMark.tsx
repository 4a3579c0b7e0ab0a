/*
 * Draws a checkbox's fill and tick as two stacked layers and animates them when `state` changes.
 * Two shared values run between 0 and 1, each driving the opacity and scale of its layer, while an
 * effect starts their springs in an order that depends on the direction.
 */
import { CheckIcon } from 'packages/icons/Check';
import { useEffect, useRef } from 'react';
import { interpolate, useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { AnimatedBox } from '../AnimatedBox';
import { useTheme } from '../theme/ThemeContext';
import { CheckboxState } from './CheckboxState';

const tickSpring = { damping: 12, mass: 0.5, stiffness: 120 };
const fillSpring = { damping: 30, mass: 1.5, stiffness: 200 };

/** The fill and the tick of a checkbox, which spring in and out one after the other. */
export function CheckboxMark({ state, paint, size }: { state: CheckboxState; paint: string; size: number }) {
  const { colors } = useTheme();
  const fill = useSharedValue(state === CheckboxState.OFF ? 0 : 1);
  const tick = useSharedValue(state === CheckboxState.OFF ? 0 : 1);

  // Holds the state last animated to, so the first run of the effect finds no change and a box
  // mounted as checked appears without moving.
  const shown = useRef(state);
  useEffect(() => {
    if (shown.current === state) return;
    shown.current = state;
    if (state === CheckboxState.CHECKED) {
      tick.value = withSpring(1, tickSpring);
      fill.value = withDelay(120, withSpring(1, fillSpring));
    } else {
      fill.value = withSpring(0, fillSpring);
      tick.value = withDelay(50, withSpring(0, tickSpring));
    }
  }, [state, fill, tick]);

  // The scale swells past its end halfway: a `fill.value` of 0.25 gives 0.925, 0.5 gives 1.05, and
  // 1 settles at 1.
  const fillStyle = useAnimatedStyle(() => ({
    opacity: fill.value,
    transform: [{ scale: interpolate(fill.value, [0, 0.5, 1], [0.8, 1.05, 1]) }],
  }));
  const tickStyle = useAnimatedStyle(() => ({
    opacity: tick.value,
    transform: [{ scale: interpolate(tick.value, [0, 0.5, 1], [0, 1.2, 1]) }],
  }));

  return (
    <>
      <AnimatedBox
        position="absolute"
        width={size}
        height={size}
        borderRadius="xxs"
        style={[{ backgroundColor: paint }, fillStyle]}
      />
      <AnimatedBox position="absolute" alignItems="center" justifyContent="center" style={tickStyle}>
        <CheckIcon width={size} height={size} color={colors.staticLight} />
      </AnimatedBox>
    </>
  );
}
