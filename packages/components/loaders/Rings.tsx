import { StyleSheet } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

const spread = {
  '0%': { transform: [{ scale: 1 }], opacity: 0.45 },
  '100%': { transform: [{ scale: 2 }], opacity: 0 },
};
const ROUND_MS = 2400;

interface RingsProps {
  /** How wide the disc is from which they spread; they fade at twice its size. */
  size: number;
  color: string;
  /** Without a number they never end. */
  rounds?: number;
}

/** Discs that grow out from behind a round mark and fade; still halos for those who want no motion. */
export function Rings({ size, color, rounds }: RingsProps) {
  const isCalm = useReducedMotion();
  const disc = { borderRadius: size, backgroundColor: color };
  if (isCalm) {
    return [1.2, 1.4].map((scale) => (
      <Animated.View key={scale} style={[StyleSheet.absoluteFill, disc, { opacity: 0.2, transform: [{ scale }] }]} />
    ));
  }
  return [0, 1].map((index) => (
    <Animated.View
      key={index}
      style={[
        StyleSheet.absoluteFill,
        disc,
        // Outside its time a ring hides behind the mark.
        { opacity: 0 },
        {
          animationName: spread,
          animationDuration: ROUND_MS,
          animationDelay: (index * ROUND_MS) / 2,
          animationIterationCount: rounds ?? 'infinite',
          animationTimingFunction: 'ease-out',
        },
      ]}
    />
  ));
}
