/*
 * Draws two small chart symbols as SVG on a 24 by 24 grid. Props of the caller are spread last on
 * `Svg`, so they win over what is set there, while the shapes keep their own colours.
 */
import { Path, Rect, Svg, type SvgProps } from 'react-native-svg';

const RISING = '#1CCB21';
const FALLING = '#FF5A5A';
/**
 * Half the width as radius makes the ends round. From x 1.5 to 19.5 + 3 = 22.5, the four bars
 * leave 1.5 free on both sides.
 */
const bar = { width: 3, height: 12, rx: 1.5 };

export function ChartCandleStickIcon({ width = 24, height = 24, ...props }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none" {...props}>
      <Rect {...bar} x={1.5} y={10} fill={RISING} />
      <Rect {...bar} x={7.5} y={2} fill={FALLING} />
      <Rect {...bar} x={13.5} y={10} fill={RISING} />
      <Rect {...bar} x={19.5} y={2} fill={FALLING} />
    </Svg>
  );
}

export function ChartLineIcon(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path
        d="M9 3a1.1 1.1 0 0 1 1.04.75l4.9 14.1 1.97-5.26A1.1 1.1 0 0 1 17.94 11.9H21a1.1 1.1 0 0 1 0 2.2h-2.3l-2.77 7.2a1.1 1.1 0 0 1-2.07-.03L9.04 7.4l-2 5.96a1.1 1.1 0 0 1-1.04.74H3a1.1 1.1 0 0 1 0-2.2h2.2l2.76-8.15A1.1 1.1 0 0 1 9 3z"
        fill={RISING}
      />
    </Svg>
  );
}
