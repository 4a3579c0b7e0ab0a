import { Pressable, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

/** What takes the touches of a control. */
export const PressSurface = Pressable;

/** One whose opacity changes softly, by the style that `fadeWithin` gives. */
export const FadingSurface = Animated.createAnimatedComponent(Pressable);

export const FadingView = Animated.View;

export const fadeWithin = (ms: number) =>
  ({ transitionProperty: 'opacity', transitionDuration: ms }) as Pick<ViewStyle, 'opacity'>;
