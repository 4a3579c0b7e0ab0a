/*
 * Draws a full ring in the quiet colour and, above 0, an arc over it whose length is the share
 * reached.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, type SvgProps } from 'react-native-svg';

const HEIGHT = 24;

type Props = SvgProps & {
  /** From 0 to 1. */
  percentage?: number;
  primaryColor?: string;
  secondaryColor?: string;
  /** Runs the other way round. */
  reverse?: boolean;
  strokeWidth?: number;
  width?: number;
};

/** How far something has come, as a ring that fills from the top. */
export function CircleProgressBar({
  percentage = 0,
  primaryColor,
  secondaryColor,
  reverse = false,
  strokeWidth = 3.5,
  width = HEIGHT,
  ...props
}: Props) {
  const { colors } = useTheme();
  // A stroke lies half outside its radius, so the ring is drawn in by that half: width 24 and
  // stroke 3.5 give 10.25.
  const radius = (width - strokeWidth) / 2;
  // The dash is as long as the ring and is pushed back by the part not reached: at 0.25 of 64.4,
  // the offset is 48.3 and 16.1 shows.
  const length = 2 * Math.PI * radius;
  const ring = { cx: width / 2, cy: width / 2, r: radius, strokeWidth, fill: 'none' };
  // SVG circles start at three o'clock; a quarter turn back starts the arc at the top.
  const turn = `rotate(-90 ${width / 2} ${width / 2})`;
  return (
    <Svg width={width} height={Math.max(width, HEIGHT)} aria-hidden {...props}>
      <Circle {...ring} stroke={secondaryColor ?? colors.productSubdued} />
      {percentage > 0 && (
        <Circle
          {...ring}
          stroke={primaryColor ?? colors.productPrimary}
          strokeLinecap="round"
          strokeDasharray={`${length} ${length}`}
          strokeDashoffset={length * (1 - percentage)}
          transform={reverse ? `translate(${width} 0) scale(-1 1) ${turn}` : turn}
        />
      )}
    </Svg>
  );
}
