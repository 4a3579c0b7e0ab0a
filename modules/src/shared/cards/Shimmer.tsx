import { LinearGradient } from 'expo-linear-gradient';
import { Box } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import { withAlpha } from 'packages/tessel-ui/theme/colour';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

const SWEEP_MS = 1400;
const TILT = (20 * Math.PI) / 180;
const end = { x: 0.5 + 0.5 * Math.cos(TILT), y: 0.5 + 0.5 * Math.sin(TILT) };

const before = { transform: [{ translateX: '-100%' }] };
const behind = { transform: [{ translateX: '100%' }] };

type Props = BoxProps & {
  animating?: boolean;
  /** Rest between two sweeps, in ms. */
  pauseDuration?: number;
  /** The colour of the band: what lies under it, where that isn't a button's fill. */
  light?: string;
};

/** Draws the eye to a value with a band of light that runs across it. The page has no work with it while it runs. */
export function Shimmer({ animating = true, pauseDuration = 0, light = '#ffffff', children, ...props }: Props) {
  const isCalm = useReducedMotion();
  const sweep = useMemo(() => {
    const animationDuration = SWEEP_MS + pauseDuration;
    return {
      animationName: { '0%': before, [`${(100 * SWEEP_MS) / animationDuration}%`]: behind, '100%': behind },
      animationDuration,
      animationIterationCount: 'infinite' as const,
      animationTimingFunction: 'ease-in-out' as const,
    };
  }, [pauseDuration]);
  return (
    <Box {...props}>
      <Box overflow="hidden">
        {children}
        {animating && !isCalm && (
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
