/*
 * A letter G built from four coloured pieces of one ring, outer radius 9.25 and inner 5.5.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

/**
 * Neighbouring pieces share their end points, such as 3.76 16.2 for yellow and green, so moving
 * one edge means moving the other.
 */
export function Google(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path d="M3.76 7.8a9.25 9.25 0 0 1 15-2.11L16.02 8.25A5.5 5.5 0 0 0 7.1 9.5z" fill="#FF3D00" />
      <Path d="M3.76 16.2a9.25 9.25 0 0 1 0-8.4L7.1 9.5a5.5 5.5 0 0 0 0 5z" fill="#FFC107" />
      <Path d="M18.54 18.54A9.25 9.25 0 0 1 3.76 16.2L7.1 14.5a5.5 5.5 0 0 0 8.79 1.39z" fill="#4CAF50" />
      <Path d="M12 10.13h9.06a9.25 9.25 0 0 1-2.52 8.41l-2.65-2.65a5.5 5.5 0 0 0 1.28-2.01H12z" fill="#1976D2" />
    </Svg>
  );
}
