/*
 * Moves a fading band over its parent's area, endlessly down and up. One shared value runs between
 * 0 and 1, and the animated style turns it into a place and a direction, using the height that
 * onLayout has measured.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTheme } from 'packages/tessel-ui';
import { withAlpha } from 'packages/tessel-ui/theme/colour';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const HEIGHT = 88;
const WAY_MS = 3000;

/** A band of light that goes up and down: the camera is looking. */
export function ScanBand() {
  const { colors } = useTheme();
  const [area, setArea] = useState(0);
  const isStill = useReducedMotion();
  const progress = useSharedValue(isStill ? 0.5 : 0);
  useEffect(() => {
    // With reduced motion the value stays at 0.5, and the band rests near the middle.
    if (isStill) return;
    progress.set(withRepeat(withTiming(1, { duration: WAY_MS }), -1, true));
    return () => cancelAnimation(progress);
  }, [isStill, progress]);

  // The band is brightest at its front edge, so it is turned round on its way back up.
  const isUp = useSharedValue(false);
  // In an area of 600 the offset runs from -88 to 688, so the band is out of sight at both ends.
  // It turns round there, and keeps its direction in between.
  const style = useAnimatedStyle(() => {
    const offset = progress.get() * (area + 2 * HEIGHT) - HEIGHT;
    if (offset >= area + HEIGHT) isUp.set(true);
    else if (offset <= -HEIGHT) isUp.set(false);
    return { transform: [{ translateY: offset }, { rotate: isUp.get() ? '0deg' : '180deg' }] };
  });
  return (
    <View
      style={{ flex: 1, overflow: 'hidden' }}
      onLayout={({ nativeEvent }) => setArea(nativeEvent.layout.height)}
      aria-hidden
    >
      <Animated.View style={[{ height: HEIGHT }, style]}>
        <LinearGradient
          colors={[withAlpha(colors.productPrimary, 0.8), withAlpha(colors.productPrimary, 0)]}
          style={{ flex: 1 }}
        />
      </Animated.View>
    </View>
  );
}
