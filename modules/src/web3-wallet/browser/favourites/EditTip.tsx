/*
 * Draws a small bubble with an arrow under a given column of the favourites grid. Its position is
 * worked out from the width of one cell, and it bobs gently unless the device asks for reduced
 * motion.
 */
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { COLUMNS } from './GridShapes';

const WIDTH = 246;
/**
 * Alternating runs make it sink by 4 in one second and rise again in the next, without a jump.
 */
const bob = {
  animationName: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: 4 }] } },
  animationDuration: 1000,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

/** Hangs below the last favourite, and says how they are put in order. */
export function EditTip({ column }: { column: number }) {
  const { colors } = useTheme();
  const isCalm = useReducedMotion();
  const cell = useColumnWidth() / COLUMNS;
  // The bubble has a fixed width, so it grows to the right from the first two columns and to the
  // left from the others. Column 1 starts one cell from the left; the last column ends at the
  // right edge.
  const isLeft = column < 2;
  const side = isLeft ? { left: column * cell } : { right: (COLUMNS - 1 - column) * cell };
  return (
    <Box height={56}>
      <Animated.View style={[{ position: 'absolute', width: WIDTH, paddingHorizontal: 8, ...side }, !isCalm && bob]}>
        <Box alignItems={isLeft ? 'flex-start' : 'flex-end'} style={{ paddingHorizontal: cell / 3 - 8 }}>
          <Svg width={24} height={10} aria-hidden>
            <Path d="M0 10 12 0l12 10z" fill={colors.inkPrimary} />
          </Svg>
        </Box>
        <Box bg="inkPrimary" borderRadius="xs" px="s" py="xs">
          <Text variant="label12" color="canvasPrimary" textAlign="center">
            Tap and hold to edit favorites!
          </Text>
        </Box>
      </Animated.View>
    </Box>
  );
}
