/*
 * Draws a D-shaped mark in a gradient on a bordered tile, laid out on 40 units and shown at 24
 * unless the caller sets a size. The tile starts at 0.25 and is 39.5 wide because half of its 0.5
 * border lies outside it: 39.75 + 0.25 = 40, so nothing is cut off.
 */
import { useId } from 'react';
import { Defs, LinearGradient, Path, Rect, Stop, Svg, type SvgProps } from 'react-native-svg';

/** The product's initial on a tile: black for the Pro area, white for all else. */
export function DovraInitialIcon({ variant, ...props }: SvgProps & { variant?: string }) {
  // Keeps the gradient's id distinct for each icon on a page.
  const id = useId();
  return (
    <Svg width={24} height={24} viewBox="0 0 40 40" fill="none" {...props}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop stopColor="#0A68F4" />
          <Stop offset="1" stopColor="#3DFFB9" />
        </LinearGradient>
      </Defs>
      <Rect
        x={0.25}
        y={0.25}
        width={39.5}
        height={39.5}
        rx={7.75}
        fill={variant === 'pro' ? '#020203' : '#fff'}
        stroke="#020203"
        strokeOpacity={0.2}
        strokeWidth={0.5}
      />
      <Path
        d="M12.32 9.65h7.13a10.35 10.35 0 0 1 0 20.7H12.32a1.73 1.73 0 0 1-1.72-1.72V11.38a1.73 1.73 0 0 1 1.72-1.73zm2.99 15.76c5.64.8 10.01-3.57 9.78-10.24-5.64-.81-10.01 3.57-9.78 10.24z"
        fill={`url(#${id})`}
        fillRule="evenodd"
      />
    </Svg>
  );
}
