/*
 * Wraps PopupCard in an animated view whose scale springs from 0.8 to 1 on mount. The parent holds
 * the ref and calls hideWithAnimation, which shrinks and fades the card and then runs its
 * callback.
 */
import { duration } from 'packages/tessel-ui/motion';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { PopupCard, type PopupCardProps } from './PopupCard';

export interface PopupContentRef {
  /**
   * Each call runs its own done, so the owner has to guard against repeated calls.
   */
  hideWithAnimation(done: () => void): void;
}

const SHRINK_MS = 150;

/** The card of a popup that is a screen of its own: it grows in, and shrinks away on request. */
export function PopupContent({ ref, ...card }: PopupCardProps & { ref?: Ref<PopupContentRef> }) {
  const scale = useSharedValue(0.8);
  const opacity = useSharedValue(1);

  useEffect(() => {
    scale.set(withSpring(1));
  }, [scale]);

  useImperativeHandle(ref, () => ({
    hideWithAnimation(done) {
      scale.set(withTiming(0.85, { duration: SHRINK_MS, easing: Easing.in(Easing.ease) }));
      opacity.set(withTiming(0, { duration: duration.press }));
      // A timer as long as the shrinking tells the end, so done does not depend on the animation
      // finishing.
      setTimeout(done, SHRINK_MS);
    },
  }));

  const style = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] }));
  return (
    <Animated.View style={[{ flexShrink: 1 }, style]}>
      <PopupCard {...card} />
    </Animated.View>
  );
}
