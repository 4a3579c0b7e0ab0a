/*
 * Draws an illustration in theme colours: a disc, a page with two lines on it, and a tilted
 * spanner. Later shapes cover earlier ones, so their order in the SVG matters.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * The outline is laid around its own origin: the transform below first turns it by 40 degrees
 * about that point, then moves it to 126, 64.
 */
const SPANNER = 'M-7-16.6V-4L0 1 7-4v-12.6a18 18 0 0 1 0 33.2V58a7 7 0 0 1-14 0V16.6a18 18 0 0 1 0-33.2Z';

/** A page of the app with a spanner on it: somebody is at work. */
export function MaintenanceIcon(props: SvgProps) {
  const { colors } = useTheme();
  const line = {
    stroke: colors.productPrimary,
    strokeWidth: 2.5,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;
  return (
    <Svg width={202} height={145} viewBox="0 0 202 145" fill="none" {...props}>
      <Circle cx={101} cy={72.5} r={72} fill={colors.subduedProduct} />
      <Rect x={64} y={20} width={74} height={105} rx={12} fill={colors.canvasElevation} {...line} />
      <Path d="M78 38h26M78 50h16" {...line} />
      <Path d={SPANNER} transform="translate(126 64) rotate(40)" fill={colors.canvasElevation} {...line} />
    </Svg>
  );
}
