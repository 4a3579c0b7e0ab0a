import { Box } from 'packages/tessel-ui';
import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

/** Half of the fade; the whole takes as long as the loading sweep. */
const FADE_MS = 700;
const fade = { from: { opacity: 1 }, to: { opacity: 0.65 } };

/** Lets the shapes of a page that is loading fade in and out; they stand still when the system asks for it. */
export function DarkmodeSupportFade({ style, ...props }: ViewProps) {
  const isCalm = useReducedMotion();
  return (
    <Animated.View
      aria-busy
      {...props}
      style={[
        style,
        !isCalm && {
          animationName: fade,
          animationDuration: FADE_MS,
          animationDirection: 'alternate',
          animationIterationCount: 'infinite',
          animationTimingFunction: 'ease-in-out',
        },
      ]}
    />
  );
}

interface PlaceholderProps {
  Animation?: ComponentType<ViewProps>;
  /** Stand before and after the column of shapes. */
  Left?: ComponentType;
  Right?: ComponentType;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Holds the place of what is loading: shapes of the exact size of what comes. */
export function Placeholder({ Animation = DarkmodeSupportFade, Left, Right, style, children }: PlaceholderProps) {
  return (
    <Animation style={[{ flexDirection: 'row' }, style]} aria-hidden importantForAccessibility="no-hide-descendants">
      {Left && <Left />}
      <Box flex={1}>{children}</Box>
      {Right && <Right />}
    </Animation>
  );
}

interface PlaceholderLineProps {
  /** Share of the row in per cent. */
  width?: number;
  height?: number;
  noMargin?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const PlaceholderLine = ({ width = 100, height = 12, noMargin = false, style }: PlaceholderLineProps) => (
  <Box
    bg="canvasSecondary"
    borderRadius="xxs"
    width={`${width}%`}
    height={height}
    mb={noMargin ? 'none' : 's'}
    style={style}
  />
);

interface PlaceholderMediaProps {
  size?: number;
  isRound?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const PlaceholderMedia = ({ size = 40, isRound = false, style }: PlaceholderMediaProps) => (
  <Box bg="canvasSecondary" borderRadius={isRound ? 'full' : 'xxs'} width={size} height={size} style={style} />
);
