/*
 * Draws a fixed 96 by 96 picture in the theme's colours, with waves fainter the further they are
 * from the dot.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path } from 'react-native-svg';

/** Waves that fade out on their way: the internet is out of reach. */
export function WifiIcon() {
  const { colors } = useTheme();
  // Each arc is a quarter circle, its radius the chord divided by √2: 48 wide gives 34.
  const wave = { stroke: colors.productPrimary, strokeWidth: 5, strokeLinecap: 'round', fill: 'none' } as const;
  return (
    <Svg width={96} height={96} viewBox="0 0 96 96">
      <Circle cx={48} cy={48} r={46} fill={colors.subduedProduct} />
      <Path d="M24 42a34 34 0 0 1 48 0" {...wave} opacity={0.25} />
      <Path d="M32 51a22.6 22.6 0 0 1 32 0" {...wave} opacity={0.55} />
      <Path d="M40 60a11.3 11.3 0 0 1 16 0" {...wave} />
      <Circle cx={48} cy={69} r={4} fill={colors.productPrimary} />
    </Svg>
  );
}
