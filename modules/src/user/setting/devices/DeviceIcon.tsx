/*
 * Draws a phone on a disc in the theme's colours. It fills its parent unless told otherwise: the
 * props are spread last, so a caller's size or `aria-hidden` wins.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';

export function DeviceIcon(props: SvgProps) {
  const { colors } = useTheme();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 24 24" fill="none" aria-hidden {...props}>
      <Circle cx={12} cy={12} r={12} fill={colors.productPrimary} />
      <Rect x={8} y={5.5} width={8} height={13} rx={1.75} stroke={colors.canvasPrimary} strokeWidth={1.5} />
      <Path d="M11.25 16h1.5" stroke={colors.canvasPrimary} strokeWidth={1.5} strokeLinecap="round" />
    </Svg>
  );
}
