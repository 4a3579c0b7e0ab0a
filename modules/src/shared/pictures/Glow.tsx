/*
 * Fills its parent with a radial gradient that fades from 18% opacity at the centre to nothing at
 * the edges, and lets touches through.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';

/** A soft light. It fills its box, and comes first in it. */
export function Glow({ color }: { color: string }) {
  // Each instance needs its own gradient id; punctuation from useId could break the url(#…)
  // reference.
  const id = useId().replace(/\W/g, '');
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill} pointerEvents="none" aria-hidden>
      <Defs>
        <RadialGradient id={id} cx="0.5" cy="0.5" rx="0.5" ry="0.5">
          <Stop offset={0} stopColor={color} stopOpacity={0.18} />
          <Stop offset={1} stopColor={color} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}
