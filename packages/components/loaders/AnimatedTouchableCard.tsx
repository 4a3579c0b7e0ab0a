/*
 * Wraps a touchable in a bordered card and shrinks both while a finger is down. The press handlers
 * set one shared value, from which the card's animated style takes its scale.
 */
import { AnimatedBox, TouchableHighlight } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import type { RadiusToken } from 'packages/tessel-ui/theme/theme';
import type { TouchableHighlightProps } from 'packages/tessel-ui/touchables/TouchableHighlight';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/**
 * Both names are left out of the inherited props because they are declared anew below.
 */
interface AnimatedTouchableCardProps extends Omit<TouchableHighlightProps, 'borderRadius' | 'containerProps'> {
  borderRadius?: RadiusToken;
  /** These go to the card around the touchable. */
  containerProps?: BoxProps;
}

const PRESS = { duration: 200 };

/** A card that gives way a little under the finger. */
export function AnimatedTouchableCard({
  borderRadius = 's',
  containerProps,
  onPressIn,
  onPressOut,
  ...props
}: AnimatedTouchableCardProps) {
  const scale = useSharedValue(1);
  // Comes last in the card's style list, so its transform replaces one from `containerProps`.
  const pressed = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <AnimatedBox
      bg="canvasPrimary"
      borderColor="outline"
      borderWidth={1}
      borderRadius={borderRadius}
      {...containerProps}
      style={[containerProps?.style, pressed]}
    >
      <TouchableHighlight
        borderRadius={borderRadius}
        overflow="hidden"
        {...props}
        onPressIn={(event) => {
          // A card 300 wide shrinks to 285 within 200 ms.
          scale.set(withTiming(0.95, PRESS));
          onPressIn?.(event);
        }}
        onPressOut={(event) => {
          scale.set(withTiming(1, PRESS));
          onPressOut?.(event);
        }}
      />
    </AnimatedBox>
  );
}
