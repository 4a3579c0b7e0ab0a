import { LinearGradient } from 'expo-linear-gradient';
import { Box } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import { withAlpha } from 'packages/tessel-ui/theme/colour';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const ROUND_MS = 1400;
const TILT = (20 * Math.PI) / 180;
const end = { x: 0.5 + 0.5 * Math.cos(TILT), y: 0.5 + 0.5 * Math.sin(TILT) };

type Props = BoxProps & {
  animating?: boolean;
  /** Rest between two sweeps, in ms. */
  pauseDuration?: number;
  /** Of the band: what lies under it, where that isn't a button's fill. */
  light?: string;
};

/** Draws the eye to a value with a band of light that runs across it. */
export function Shimmer({
  animating = true,
  pauseDuration = 0,
  light = '#ffffff',
  children,
  onLayout,
  ...props
}: Props) {
  const [width, setWidth] = useState(0);
  const progress = useSharedValue(0);

  useEffect(() => {
    const sweep = withTiming(1, { duration: ROUND_MS });
    const backToStart = withDelay(pauseDuration, withTiming(0, { duration: 0 }));
    progress.set(animating ? withRepeat(withSequence(sweep, backToStart), -1) : 0);
    return () => cancelAnimation(progress);
  }, [animating, pauseDuration, progress]);

  const sweep = useAnimatedStyle(() => ({
    opacity: width === 0 ? 0 : 1,
    transform: [{ translateX: (2 * progress.get() - 1) * width }],
  }));

  return (
    <Box
      {...props}
      onLayout={(event) => {
        setWidth(event.nativeEvent.layout.width);
        onLayout?.(event);
      }}
    >
      <Box overflow="hidden">
        {children}
        {animating && (
          <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, sweep]}>
            <LinearGradient
              colors={[withAlpha(light, 0), withAlpha(light, 0.9), withAlpha(light, 0)]}
              start={{ x: 0, y: 0.5 }}
              end={end}
              style={StyleSheet.absoluteFill}
            />
          </Animated.View>
        )}
      </Box>
    </Box>
  );
}
