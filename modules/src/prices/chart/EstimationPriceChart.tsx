/*
 * Draws a fixed horizontal scale with an upright gradient bar across it, as an SVG that takes its
 * size from the props.
 */
import { useId } from 'react';
import { Defs, LinearGradient, Path, Rect, Stop, Svg, type SvgProps } from 'react-native-svg';

/** The price in the middle, between what a seller gets and what a buyer pays. */
export function EstimationPriceChart(props: SvgProps) {
  // Names the gradient uniquely, so that several drawings on one screen do not refer to each
  // other's.
  const id = useId();
  // The props come last and so override the default size.
  return (
    <Svg width="100%" height={44} viewBox="0 0 280 44" fill="none" {...props}>
      <Path
        d="M3 9a3 3 0 0 1 3 3v8h268v-8a3 3 0 0 1 6 0v20a3 3 0 0 1-6 0v-8H6v8a3 3 0 0 1-6 0V12a3 3 0 0 1 3-3z"
        fill="#13A483"
        fillOpacity={0.3}
      />
      <Rect x={136} width={6} height={44} rx={3} fill={`url(#${id})`} />
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop stopColor="#11998E" />
          <Stop offset="0.71466" stopColor="#1BD851" />
          <Stop offset="1" stopColor="#C5DE1C" />
        </LinearGradient>
      </Defs>
    </Svg>
  );
}
