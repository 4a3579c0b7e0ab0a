import { Layer } from 'packages/platform/layer';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { duration } from '../motion';
import { useTheme } from '../theme/ThemeContext';
import { usePresence } from './usePresence';

export type SwipeDirection = 'up' | 'down' | 'left' | 'right';

export interface SurfaceEvents {
  /** The back key of a phone, Escape in a browser. */
  onBackButtonPress?: () => void;
  onBackdropPress?: () => void;
  onSwipeComplete?: () => void;
  /** Runs when the modal has left the screen. */
  onModalHide?: () => void;
}

export interface SurfaceProps extends SurfaceEvents {
  isVisible: boolean;
  motion?: 'slide' | 'fade' | 'none';
  /** How far it rises, in points: all the way from the screen's lower edge, unless it is known to be lower than that. */
  rise?: number;
  swipeDirection?: SwipeDirection | null;
  /** Points that a swipe has to cover to count. */
  swipeThreshold?: number;
  /** For content that is heavy to draw: it shows only while the modal stands still. */
  hideModalContentWhileAnimating?: boolean;
  style?: StyleProp<ViewStyle>;
  label?: string;
  /**
   * Makes the dimmed page a button, for content that has no way out of its own. It comes after the content: the keyboard
   * and screen readers begin with that.
   */
  closeLabel?: string;
  children?: ReactNode;
}

const ways = {
  up: { axis: 'y', sign: -1 },
  down: { axis: 'y', sign: 1 },
  left: { axis: 'x', sign: -1 },
  right: { axis: 'x', sign: 1 },
} as const;

const SWIPE_STARTS_AT = 10;
const FAILS_AT = 20;

/** A dimmed page with something that rises above it: what sheets, popups and full pages of the app have in common. */
export function Surface({ isVisible, motion = 'slide', onModalHide, ...props }: SurfaceProps) {
  const isCalm = useReducedMotion();
  const exitMs = motion === 'none' ? 0 : isCalm ? duration.calm : duration.exit;
  const isPresent = usePresence(isVisible, exitMs, onModalHide);
  if (!isPresent) return null;
  return (
    <Layer onRequestClose={props.onBackButtonPress} isClosing={!isVisible} label={props.label}>
      <MovingContent
        {...props}
        isVisible={isVisible}
        motion={isCalm && motion === 'slide' ? 'fade' : motion}
        enterMs={motion === 'none' ? 0 : isCalm ? duration.calm : duration.enter}
        exitMs={exitMs}
      />
    </Layer>
  );
}

function MovingContent({
  isVisible,
  motion,
  enterMs,
  exitMs,
  swipeDirection,
  swipeThreshold = 100,
  onSwipeComplete,
  onBackdropPress,
  hideModalContentWhileAnimating = false,
  rise,
  closeLabel,
  style,
  children,
}: SurfaceProps & { enterMs: number; exitMs: number }) {
  const { colors } = useTheme();
  const { width, height } = useWindowDimensions();
  const beside = (width - useColumnWidth()) / 2;
  const progress = useSharedValue(enterMs ? 0 : 1);
  const swiped = useSharedValue(0);
  const [hasArrived, setHasArrived] = useState(!enterMs);

  useEffect(() => {
    if (isVisible) swiped.set(0);
    progress.set(
      withTiming(
        isVisible ? 1 : 0,
        {
          duration: isVisible ? enterMs : exitMs,
          easing: isVisible ? Easing.bezier(0.2, 0, 0, 1) : Easing.bezier(0.4, 0, 1, 1),
          // The calm form is a short fade, not a jump.
          reduceMotion: ReduceMotion.Never,
        },
        (isDone) => {
          if (isDone) scheduleOnRN(setHasArrived, isVisible);
        },
      ),
    );
  }, [isVisible, enterMs, exitMs, progress, swiped]);

  const { axis, sign } = ways[swipeDirection ?? 'down'];
  const size = axis === 'x' ? width : height;
  const finishSwipe = () => onSwipeComplete?.();
  const swipe = Gesture.Pan()
    .enabled(Boolean(swipeDirection && onSwipeComplete))
    .onUpdate((event) => {
      swiped.set(Math.max(0, sign * (axis === 'x' ? event.translationX : event.translationY)));
    })
    .onEnd(() => {
      const isAway = swiped.get() >= swipeThreshold;
      swiped.set(withTiming(isAway ? size : 0, { duration: exitMs }));
      if (isAway) scheduleOnRN(finishSwipe);
    });
  // A finger that moves across the way of the swipe wants something else.
  if (axis === 'x') swipe.activeOffsetX(sign * SWIPE_STARTS_AT).failOffsetY([-FAILS_AT, FAILS_AT]);
  else swipe.activeOffsetY(sign * SWIPE_STARTS_AT).failOffsetX([-FAILS_AT, FAILS_AT]);

  const dimmed = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const moved = useAnimatedStyle(() => {
    const offset = sign * swiped.get();
    // What was swiped away leaves by that side; everything else sinks back to where it came from.
    const sunk = motion === 'slide' && !swiped.get() ? (1 - progress.get()) * (rise ?? height) : 0;
    return {
      opacity: motion === 'fade' ? progress.get() : 1,
      transform: [{ translateX: axis === 'x' ? offset : 0 }, { translateY: (axis === 'y' ? offset : 0) + sunk }],
    };
  });

  return (
    <>
      <GestureDetector gesture={swipe}>
        <Animated.View
          pointerEvents={isVisible ? 'box-none' : 'none'}
          style={[
            StyleSheet.absoluteFill,
            { left: beside, right: beside, justifyContent: 'center', zIndex: 1 },
            style,
            moved,
          ]}
        >
          {hideModalContentWhileAnimating && !(isVisible && hasArrived) ? null : children}
        </Animated.View>
      </GestureDetector>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: colors.overlay }, dimmed]}>
        <Pressable
          accessible={closeLabel !== undefined}
          accessibilityRole={closeLabel ? 'button' : undefined}
          accessibilityLabel={closeLabel}
          tabIndex={closeLabel ? 0 : -1}
          testID="backdrop"
          style={StyleSheet.absoluteFill}
          // The second tap of a double press lands here: it must not close what the first one has just opened.
          onPress={hasArrived ? onBackdropPress : undefined}
        />
      </Animated.View>
    </>
  );
}
