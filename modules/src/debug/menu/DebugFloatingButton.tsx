/*
 * Draws a floating button over the app that opens the debug menu, with a small badge that hides
 * it. The outer component reads the visibility query and mounts the button only while that is
 * true; the badge writes false to the same query. Position and opacity live in shared values,
 * which the pan gesture changes and the animated style reads, so a drag needs no React render.
 * Importing this module also runs openPage, which puts its two functions on the global object.
 */
import { Close, DovraIcon } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Pressable, useTheme } from 'packages/tessel-ui';
import { useMemo } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import '../openPage';
import { useMutateDebugFloatingButtonVisibility, useQueryDebugFloatingButtonVisibility } from './visibility';

const { width, height } = Dimensions.get('window');

const K_DEBUG_OPACITY_DEFAULT_VALUE = 0.5;
/**
 * The button is 48 wide, so 60 leaves a gap of 12: on a window of 390 it rests from 330 to 378.
 */
const RIGHT_EDGE = width - 60;
/** Swings a little, and comes to rest within a second. */
const spring = { damping: 10, stiffness: 100, mass: 1 };

/**
 * While the query has no data yet, isVisible is undefined and nothing is drawn.
 */
export default function DebugFloatingButton() {
  const { data: isVisible } = useQueryDebugFloatingButtonVisibility();
  return isVisible ? <FloatingButton /> : null;
}

/** Opens the debug menu from anywhere. It can be drawn out of the way, and sticks to the nearer side. */
function FloatingButton() {
  const { colors } = useTheme();
  const { mutate } = useMutateDebugFloatingButtonVisibility();
  const x = useSharedValue(0);
  const y = useSharedValue(height / 2 - 30);
  const opacity = useSharedValue(K_DEBUG_OPACITY_DEFAULT_VALUE);
  // Where the button stood when the drag started. The gesture reports its distance from there, not
  // from the last update, so adding it to the current position would count the same movement again
  // and again.
  const start = useSharedValue({ x: 0, y: 0 });
  const isDragged = useSharedValue(false);

  const drag = useMemo(
    () =>
      Gesture.Pan()
        .onBegin(() => {
          // Runs at the first touch, before it is known to be a drag, and clears what an earlier
          // drag may have left behind.
          isDragged.value = false;
        })
        .onStart(() => {
          isDragged.value = true;
          start.value = { x: x.value, y: y.value };
        })
        .onUpdate(({ translationX, translationY }) => {
          x.value = start.value.x + translationX;
          y.value = start.value.y + translationY;
          opacity.value = 1;
        })
        .onEnd(() => {
          // x is the button's left side. On a window of 390, letting go at 200 sends it to 330,
          // and at 190 to 0.
          x.value = withSpring(x.value > width / 2 ? RIGHT_EDGE : 0, spring);
          // The target is the height it already has, so only the sideways position changes.
          y.value = withSpring(y.value, spring);
          opacity.value = withSpring(K_DEBUG_OPACITY_DEFAULT_VALUE);
        }),
    [isDragged, opacity, start, x, y],
  );
  const place = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateX: x.value }, { translateY: y.value }],
  }));

  // In a browser the button is also clicked when it is let go.
  const open = () => {
    // A click that merely ends a drag must not open the menu. The flag is cleared afterwards, so
    // the next click counts.
    if (!isDragged.value) void navigationService.navigate('DebugScreen');
    isDragged.value = false;
  };

  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[styles.button, { backgroundColor: colors.darkPrimary }, place]}>
        <Pressable
          testID="btn-floating"
          accessibilityLabel="Test tools"
          accessibilityRole="button"
          style={styles.touch}
          onPress={open}
        >
          <DovraIcon />
        </Pressable>
        <Pressable
          testID="btn-hide-floating"
          accessibilityLabel="Hide the test tools"
          accessibilityRole="button"
          hitSlop={{ right: 8, top: 8 }}
          style={[styles.badge, { backgroundColor: colors.darkNeutral }]}
          onPress={() => mutate({ isVisible: false })}
        >
          <Close width={12} height={12} color={colors.staticLight} />
        </Pressable>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 0, left: 0, width: 48, height: 48, borderRadius: 30 },
  touch: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: -4, right: -4, padding: 2, borderRadius: 8 },
});
