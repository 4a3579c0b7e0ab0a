import { type Ref, useImperativeHandle, useState } from 'react';
import { type PressableProps, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { duration } from '../motion';
import { FadingView, fadeWithin } from './PressSurface';

type Point = { x: number; y: number };

/** One touch: where it began, whether the finger is still down, and its number, so that each draws a fresh ripple. */
type Press = Partial<Point> & { down: boolean; count: number };

export interface Highlight {
  startColor?: string;
  endColor?: string;
  styles?: ViewStyle;
}

type Ripple = Partial<NonNullable<PressableProps['android_ripple']>>;

// At once when the finger lands, softly when it leaves.
const answer = (down: boolean) => fadeWithin(down ? 0 : duration.press);

export const faded = (down: boolean) => [down && { opacity: 0.6 }, answer(down)];

const cover: ViewStyle = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden' };

/** Tells what lies behind a control's content of a finger that lands, and of one that leaves. */
export type Touches = { begin: (at: Point) => void; end: () => void };

type Props = { ref: Ref<Touches>; disabled?: boolean; corners: ViewStyle; highlight?: Highlight; ripple?: Ripple };

/** Answers a finger behind the content of a control, which is left alone. */
export function Feedback({ ref, disabled, corners, highlight, ripple }: Props) {
  const [press, setPress] = useState<Press>({ down: false, count: 0 });
  useImperativeHandle(
    ref,
    () => ({
      begin: (at) => setPress(({ count }) => ({ ...at, down: true, count: count + 1 })),
      end: () => setPress((last) => ({ ...last, down: false })),
    }),
    [],
  );
  const shown = disabled && press.down ? { ...press, down: false } : press;
  return (
    <>
      {highlight && <HighlightLayer press={shown} corners={corners} highlight={highlight} />}
      {ripple && <RippleLayer press={shown} corners={corners} {...ripple} />}
    </>
  );
}

type LayerProps = { press: Press; corners: ViewStyle };

/** The tint behind a pressed surface's content. A list of rows costs nothing for it until one is pressed. */
function HighlightLayer({ press, corners, highlight }: LayerProps & { highlight: Highlight }) {
  const { startColor, endColor, styles } = highlight;
  if (!press.count && !startColor) {
    return null;
  }
  return (
    <View pointerEvents="none" style={[cover, corners, { backgroundColor: startColor }, styles]}>
      <FadingView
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
function RippleLayer({ press, corners, color, borderless }: LayerProps & Ripple) {
  const still = useReducedMotion();
  if (!press.count) {
    return null;
  }
  const shown = { backgroundColor: color ?? undefined, opacity: press.down ? 1 : 0 };
  return (
    <View pointerEvents="none" style={[cover, corners, borderless && { overflow: 'visible' }]}>
      {still ? (
        <FadingView style={[StyleSheet.absoluteFill, shown, answer(press.down)]} />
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
    // Like all margins in per cent, this counts by the width.
    marginTop: '-125%',
    borderRadius: 9999,
  },
});
