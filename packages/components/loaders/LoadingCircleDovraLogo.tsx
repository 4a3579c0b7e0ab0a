/*
 * Lays a still mark over a ring that turns once a second. Both sit in layers that fill the same
 * square, so they share a centre; with reduced motion the ring stands still too.
 */
import { Box } from 'packages/tessel-ui';
import { StyleSheet } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { CircleProgressIcon } from './CircleProgressIcon';
import { DovraLogoIcon } from './DovraLogoIcon';

/**
 * The two ends look the same, so at linear speed the rounds join without a jump.
 */
const turn = { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } };
const SIZE = 103;

/** Our mark in a turning ring, for a whole area that loads. */
export function LoadingCircleDovraLogo() {
  const isCalm = useReducedMotion();
  return (
    <Box alignItems="center" justifyContent="center">
      <Box width={SIZE} height={SIZE} accessibilityRole="progressbar">
        <Animated.View
          style={[
            styles.centred,
            !isCalm && {
              animationName: turn,
              animationDuration: 1000,
              animationIterationCount: 'infinite',
              animationTimingFunction: 'linear',
            },
          ]}
        >
          <CircleProgressIcon />
        </Animated.View>
        <Box style={styles.centred}>
          <DovraLogoIcon width={28} height={34} />
        </Box>
      </Box>
    </Box>
  );
}

/**
 * Taken out of the layout flow, the second layer covers the first instead of following below it.
 */
const styles = StyleSheet.create({
  centred: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
