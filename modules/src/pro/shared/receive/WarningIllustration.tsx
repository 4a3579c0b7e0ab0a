/*
 * Draws a warning sign from theme colours, so it follows the theme. Shapes are painted in order,
 * later ones on top: shadow, post, the dark back of the sign, its front about 6 units to the left,
 * and the exclamation mark.
 */
import { useTheme } from 'packages/tessel-ui';
import { Ellipse, Path, Svg, type SvgProps } from 'react-native-svg';

/** A warning sign on its post, a little askew. */
export function WarningIllustration(props: SvgProps) {
  const { colors } = useTheme();
  const edge = { stroke: colors.inkPrimary, strokeWidth: 3, strokeLinejoin: 'round', strokeLinecap: 'round' } as const;
  // The caller's props come last and can replace the size; the view box then scales the drawing,
  // at present to about three quarters.
  return (
    <Svg width={211} height={150} viewBox="0 0 281 200" fill="none" aria-hidden {...props}>
      <Ellipse cx={140} cy={186} rx={84} ry={9} fill={colors.canvasSecondary} />
      <Path d="M136 112h10l4 73h-10z" fill={colors.canvasPrimary} {...edge} />
      <Path d="M150 14 218 121a9 9 0 0 1-7 14l-128 6a9 9 0 0 1-8-13l59-113a9 9 0 0 1 16-1z" fill={colors.inkPrimary} />
      <Path
        d="M144 14 212 119a9 9 0 0 1-7 14l-127 6a9 9 0 0 1-8-13l58-111a9 9 0 0 1 16-1z"
        fill={colors.canvasWarning}
        {...edge}
      />
      <Path d="m137 52 3 42m1 18v1" stroke={colors.staticDark} strokeWidth={9} strokeLinecap="round" />
    </Svg>
  );
}
