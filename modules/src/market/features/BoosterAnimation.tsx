/*
 * Draws a pair of chevrons and lifts them once after they appear. One shared value carries the
 * movement: the effect starts it, and the animated style turns it into a shift, so the component
 * need not render again for it.
 */
import type { IconProps } from 'packages/icons/Icon';
import { pen, usePaint } from 'packages/icons/Icon';
import { useTheme } from 'packages/tessel-ui';
import { useEffect } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';

const CHEVRONS = 'M6 11.5l6-6 6 6M6 18l6-6 6 6';
/**
 * Added to the width of the pen, so the line below stands out by 2 on either side of the one
 * above.
 */
const HALO = 4;

/** Two chevrons that can be told from whatever they lie on. */
export function OutlinedBooster({ color, ...canvas }: IconProps) {
  const { colors } = useTheme();
  const paint = usePaint(color);
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...canvas}>
      <Path {...pen} d={CHEVRONS} stroke={colors.canvasPrimary} strokeWidth={pen.strokeWidth + HALO} />
      <Path {...pen} d={CHEVRONS} stroke={paint} />
    </Svg>
  );
}

const STARTS_AFTER_MS = 1000;
const rise = { duration: 500, easing: Easing.inOut(Easing.quad) };

/** Rises a little, once, to draw the eye to a rate. */
export function BoosterAnimation() {
  const { colors } = useTheme();
  const offset = useSharedValue(0);
  useEffect(() => {
    // Waits 1000 ms, then goes from 0 to -7 in 500 ms: the mark starts 12 from the top and ends 5
    // from it.
    offset.set(withDelay(STARTS_AFTER_MS, withTiming(-7, rise)));
  }, [offset]);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  // It lies over an entry that can be pressed; without pointerEvents="none" it would catch presses
  // meant for that entry.
  return (
    <Animated.View pointerEvents="none" style={[{ position: 'absolute', top: 12, right: 36 }, style]}>
      <OutlinedBooster color={colors.alertSuccess} aria-hidden />
    </Animated.View>
  );
}
