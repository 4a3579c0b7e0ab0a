/*
 * Draws two green and two red candles straight on an `Svg`. The props come last on the canvas, so
 * callers can resize it, but the colours of the candles are fixed.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export function CandleChart(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path
        d="M5.75 11.5v7a1.5 1.5 0 0 1-3 0v-7a1.5 1.5 0 0 1 3 0zM16 10.5v7a1.5 1.5 0 0 1-3 0v-7a1.5 1.5 0 0 1 3 0z"
        fill="#25A764"
        fillRule="evenodd"
      />
      <Path
        d="M10.9 5.5v7a1.5 1.5 0 0 1-3 0v-7a1.5 1.5 0 0 1 3 0zm10.35 1v7a1.5 1.5 0 0 1-3 0v-7a1.5 1.5 0 0 1 3 0z"
        fill="#FF4444"
        fillRule="evenodd"
      />
    </Svg>
  );
}
