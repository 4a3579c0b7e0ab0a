/*
 * Shows a disc that pops up over one round of spreading rings while its check mark is uncovered.
 * The disc grows for 400 ms; the cover waits 200 ms and then slides for 400 ms, so the mark is
 * complete after 600 ms.
 */
import { Box, useTheme } from 'packages/tessel-ui';
import { easing } from 'packages/tessel-ui/motion';
import { StyleSheet } from 'react-native';
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { Rings } from './Rings';

/**
 * With 16 on either side the disc fills the box of 100.
 */
const DISC = 68;
const MARK = 40;

/**
 * The timing curve used with this rises above 1, so the disc swells a little past its full size
 * before it settles.
 */
const grow = { from: { transform: [{ scale: 0.6 }] }, to: { transform: [{ scale: 1 }] } };
// A cover in the colour of the disc slides off the mark, which so seems to be drawn from left to right.
const uncover = { from: { transform: [{ translateX: 0 }] }, to: { transform: [{ translateX: MARK }] } };

/** A white disc on which a check mark is drawn once: it worked. Made for screens in a strong colour. */
export function CheckmarkRipple() {
  const { colors } = useTheme();
  // With reduced motion the disc has its full size at once and the cover is not rendered, as it
  // would otherwise stay on the mark.
  const isCalm = useReducedMotion();
  return (
    <Box width={100} height={100} accessible={false}>
      <Box position="absolute" left={16} top={16} width={DISC} height={DISC}>
        <Rings size={DISC} color={colors.staticLight} rounds={1} />
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            styles.disc,
            { backgroundColor: colors.staticLight },
            !isCalm && {
              animationName: grow,
              animationDuration: 400,
              animationTimingFunction: cubicBezier(0.3, 1.6, 0.6, 1),
            },
          ]}
        >
          <Svg width={MARK} height={MARK} viewBox="0 0 40 40" fill="none">
            <Path
              d="M10 21l7 7 14-15"
              stroke={colors.successPrimary}
              strokeWidth={4}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          </Svg>
          {!isCalm && (
            <Animated.View
              style={[
                styles.cover,
                { backgroundColor: colors.staticLight },
                {
                  animationName: uncover,
                  animationDuration: 400,
                  animationDelay: 200,
                  animationTimingFunction: easing.in,
                  animationFillMode: 'both',
                },
              ]}
            />
          )}
        </Animated.View>
      </Box>
    </Box>
  );
}

/**
 * The mark starts at (68 - 40) / 2 = 14, and the cover must lie exactly there. Slid by 40 it spans
 * 54 to 94: the disc clips what passes 68, and the rest has the disc's own colour.
 */
const styles = StyleSheet.create({
  disc: { borderRadius: DISC, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  cover: { position: 'absolute', width: MARK, height: MARK, left: (DISC - MARK) / 2, top: (DISC - MARK) / 2 },
});
