import Animated from 'react-native-reanimated';
import { Box } from './Box';

/** `Box` with animated styles and `entering` and `exiting` transitions. */
export const AnimatedBox = Animated.createAnimatedComponent(Box);
