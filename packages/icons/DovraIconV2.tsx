/*
 * Draws the D-shaped mark in a gradient from blue to green. Its subpaths nest three deep, so
 * `evenodd` fills the outer band, opens the inside and fills the leaf again.
 */
import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop, Svg, type SvgProps } from 'react-native-svg';

export function DovraIconV2(props: SvgProps) {
  // Keeps the gradient's id distinct for each icon on a page.
  const id = useId();
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop stopColor="#0A68F4" />
          <Stop offset="1" stopColor="#1BF3A5" />
        </LinearGradient>
      </Defs>
      <Path
        d="M5 3h6.2a9 9 0 0 1 0 18H5a1.5 1.5 0 0 1-1.5-1.5V4.5A1.5 1.5 0 0 1 5 3zM6.1 5.6h5.1a6.4 6.4 0 0 1 0 12.8H6.1zm2.24 9.6c3.53.51 6.26-2.23 6.12-6.4-3.53-.51-6.26 2.23-6.12 6.4z"
        fill={`url(#${id})`}
        fillRule="evenodd"
      />
    </Svg>
  );
}
