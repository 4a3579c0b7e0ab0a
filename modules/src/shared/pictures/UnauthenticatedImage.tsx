/*
 * Draws a fixed picture in theme colours, hidden from screen readers unless the caller's props,
 * spread last, say otherwise.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';

/** A door with a petal of the kawung as its lock: behind it lies the customer's account. */
export function UnauthenticatedImage(props: SvgProps) {
  // The shapes are placed by hand around the door: its middle is x 46 + 28 = 74, where both petals
  // centre, and its foot is y 24 + 90 = 114, where the ground line runs.
  const { colors } = useTheme();
  return (
    <Svg width={148} height={138} viewBox="0 0 148 138" fill="none" aria-hidden {...props}>
      <Circle cx={74} cy={69} r={62} fill={colors.subduedProduct} />
      <Rect
        x={46}
        y={24}
        width={56}
        height={90}
        rx={8}
        fill={colors.canvasElevation}
        stroke={colors.productPrimary}
        strokeWidth={2}
      />
      <Path d="M74 52c7 5 7 15 0 20-7-5-7-15 0-20Z" fill={colors.productPrimary} />
      <Path d="M64 62c5-7 15-7 20 0-5 7-15 7-20 0Z" fill={colors.productPrimary} opacity={0.5} />
      <Circle cx={92} cy={84} r={3} fill={colors.productPrimary} />
      <Path d="M30 114h88" stroke={colors.productPrimary} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}
