/*
 * Draws the D-shaped mark in one fixed near-black; `evenodd` leaves the leaf inside it open.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export function DovraIconMono(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path
        d="M5 3h6.2a9 9 0 0 1 0 18H5a1.5 1.5 0 0 1-1.5-1.5V4.5A1.5 1.5 0 0 1 5 3zM7.6 16.7c4.9.7 8.7-3.1 8.5-8.9-4.9-.7-8.7 3.1-8.5 8.9z"
        fill="#020203"
        fillRule="evenodd"
      />
    </Svg>
  );
}
