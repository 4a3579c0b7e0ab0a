/*
 * Draws an endless row of balls from one shared round of keyframes. Each ball has an outer view
 * that moves it and an inner one that scales it, both with the same delay so that they stay in
 * step. With reduced motion, balls that stand still and change only their opacity take their
 * place.
 */
import { Box, useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import Animated, { type CSSAnimationKeyframes, cubicBezier, useReducedMotion } from 'react-native-reanimated';

// A ball crosses in 60 frames and the next one starts 18 frames later. With four balls that each rest for 12 frames at
// the end, the round closes without a seam.
const FRAME_MS = 1000 / 29.97;
/**
 * Must equal the number of balls times `APART`: 4 × 18 = 72.
 */
const ROUND = 72;
const APART = 18;
const BALLS = [0, 1, 2, 3];
/**
 * Turns a frame into a keyframe position: frame 30 becomes about 41.7%, frame 60 about 83.3%.
 */
const at = (frame: number) => `${(frame / ROUND) * 100}%`;

// Measures of the drawing, which is 169 high.
const HEIGHT = 169;
const DIAMETER = 65.5;
/**
 * `middle` lies halfway between the ends, so a ball travels 116 units to either side of the
 * centre.
 */
const WAY = { from: 34, to: 266, middle: 150 };

const swell: CSSAnimationKeyframes = {
  '0%': { transform: [{ scale: 0 }], animationTimingFunction: cubicBezier(0.167, 0.167, 0.745, 1) },
  [at(30)]: { transform: [{ scale: 1 }], animationTimingFunction: cubicBezier(0.237, 0, 0.833, 0.833) },
  [at(60)]: { transform: [{ scale: 0 }] },
  '100%': { transform: [{ scale: 0 }] },
};
const breathe: CSSAnimationKeyframes = { '0%': { opacity: 0.3 }, '50%': { opacity: 1 }, '100%': { opacity: 0.3 } };

/**
 * The negative delay starts a ball in mid-round: the balls begin at frames 0, 18, 36 and 54, and
 * none waits at first.
 */
const endless = (index: number) =>
  ({
    animationDuration: ROUND * FRAME_MS,
    animationDelay: -index * APART * FRAME_MS,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  }) as const;

interface LoadingBubbleProps {
  color?: ColorToken;
  size?: number;
}

/** Balls that travel from left to right, growing and shrinking on their way. */
export function LoadingBubble({ color = 'productPrimary', size = 50 }: LoadingBubbleProps) {
  const { colors } = useTheme();
  const isCalm = useReducedMotion();
  // A size of 50 gives about 0.148, hence balls some 9.7 wide.
  const scale = (size * 0.5) / HEIGHT;
  const place = (x: number) => ({ transform: [{ translateX: (x - WAY.middle) * scale }] });
  // The jump back to the start goes unseen because `swell` holds the ball at scale 0 from frame 60
  // on.
  const cross = { '0%': place(WAY.from), [at(60)]: place(WAY.to), '100%': place(WAY.to) };
  const ball = {
    width: DIAMETER * scale,
    height: DIAMETER * scale,
    borderRadius: DIAMETER * scale,
    backgroundColor: colors[color],
  };

  if (isCalm) {
    return (
      <Box width={size} height={size * 0.5} flexDirection="row" alignItems="center" justifyContent="space-evenly">
        {BALLS.slice(1).map((index) => (
          <Animated.View key={index} style={[ball, { animationName: breathe, ...endless(index) }]} />
        ))}
      </Box>
    );
  }
  return (
    <Box width={size} height={size * 0.5} alignItems="center" justifyContent="center">
      {BALLS.map((index) => (
        <Animated.View key={index} style={[{ position: 'absolute' }, { animationName: cross, ...endless(index) }]}>
          <Animated.View style={[ball, { animationName: swell, ...endless(index) }]} />
        </Animated.View>
      ))}
    </Box>
  );
}
