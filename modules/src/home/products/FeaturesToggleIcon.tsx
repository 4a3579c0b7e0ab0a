/*
 * Turns an arrow by half a circle when the state changes: down while closed, up while open. It is
 * hidden from screen readers, so whoever places it has to tell them the state.
 */
import { ChevronDown } from 'packages/icons';
import { AnimatedBox, useTheme } from 'packages/tessel-ui';
import { duration } from 'packages/tessel-ui/motion';
import { useAnimatedStyle, withTiming } from 'react-native-reanimated';

/** Points to where the rest opens, or closes. */
export function FeaturesToggleIcon({ isOpen }: { isOpen: boolean }) {
  const { colors } = useTheme();
  // The timing sits inside the style, so a change during a turn goes on from the angle reached.
  const turned = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isOpen ? '-180deg' : '0deg', { duration: duration.change }) }],
  }));
  return (
    <AnimatedBox style={turned}>
      <ChevronDown width={24} height={24} color={colors.inkPrimary} aria-hidden />
    </AnimatedBox>
  );
}
