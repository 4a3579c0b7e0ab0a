import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { duration } from '../motion';

/** One touch: where it began, whether the finger is still down, and its number, so that each draws a fresh ripple. */
export interface Press {
  down: boolean;
  x?: number;
  y?: number;
  count: number;
}

export interface Highlight {
  startColor?: string;
  endColor?: string;
  styles?: ViewStyle;
}

// At once when the finger lands, softly when it leaves.
const answer = (down: boolean) => ({
  transitionProperty: 'opacity' as const,
  transitionDuration: down ? 0 : duration.press,
});

export const faded = (down: boolean) => ({ ...(down && { opacity: 0.6 }), ...answer(down) });

const cover: ViewStyle = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden' };

/** The tint behind a pressed surface's content. A list of rows costs nothing for it until one is pressed. */
export function HighlightLayer({
  press,
  corners,
  highlight,
}: {
  press: Press;
  corners: ViewStyle;
  highlight: Highlight;
}) {
  const { startColor, endColor, styles } = highlight;
  if (!press.count && !startColor) {
    return null;
  }
  return (
    <View pointerEvents="none" style={[cover, corners, { backgroundColor: startColor }, styles]}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: endColor, opacity: press.down ? 1 : 0 },
          answer(press.down),
        ]}
      />
    </View>
  );
}

const spread = { from: { transform: [{ scale: 0.2 }] }, to: { transform: [{ scale: 1 }] } };

/** A circle that grows from the touch point, or a plain tint where the system asks for less motion. */
export function RippleLayer({
  press,
  corners,
  color,
  borderless,
}: {
  press: Press;
  corners: ViewStyle;
  color?: string;
  borderless?: boolean;
}) {
  const still = useReducedMotion();
  if (!press.count) {
    return null;
  }
  const shown = { backgroundColor: color, opacity: press.down ? 1 : 0 };
  return (
    <View pointerEvents="none" style={[cover, corners, borderless && { overflow: 'visible' }]}>
      {still ? (
        <Animated.View style={[StyleSheet.absoluteFill, shown, answer(press.down)]} />
      ) : (
        <View style={{ position: 'absolute', left: press.x ?? '50%', top: press.y ?? '50%', width: '100%' }}>
          <Animated.View
            key={press.count}
            style={[
              styles.circle,
              shown,
              { animationName: spread, animationDuration: duration.enter, animationTimingFunction: 'ease-out' },
              { transitionProperty: 'opacity', transitionDuration: duration.change },
            ]}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Two and a half times as wide as the surface: it covers all of it from any point.
  circle: {
    position: 'absolute',
    width: '250%',
    aspectRatio: 1,
    left: '-125%',
    // Of the width, as all margins.
    marginTop: '-125%',
    borderRadius: 9999,
  },
});
