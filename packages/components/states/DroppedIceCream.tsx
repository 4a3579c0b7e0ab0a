/*
 * Draws a small picture in the theme's colours, so that it follows a change of theme. Paths
 * without a `fill` inherit "none" from the root and show as lines only, with the stroke of their
 * group.
 */
import { useTheme } from 'packages/tessel-ui';
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

/** An ice cream that fell, for pages that failed. */
export function DroppedIceCream(props: SvgProps) {
  const { colors } = useTheme();
  // The props come last: another `width` and `height` scale the drawing, because the `viewBox`
  // keeps its coordinates.
  return (
    <Svg width={141} height={100} viewBox="0 0 141 100" fill="none" {...props}>
      <Path d="M96 88l30-9c4-1.2 2.6-5-1.6-4.6L92 78z" fill={colors.inkPrimary} opacity={0.2} />
      <G stroke={colors.inkPrimary} strokeWidth={1.75} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M52 60l28-49c1.5-2.6 4.5-2.2 5 .8l9 54z" fill={colors.subduedWarning} />
        <Path d="M61 45l30 4M69 31l19 3M77 17l9 32M68 32l12 27M59 48l6 12" />
        <Path
          d="M46 80c-3-15 9-25 25-24s28 11 25 25c7-1 13 1 13 4s-3 3-6 3H36c-4 0-7-1-7-4s8-6 17-4z"
          fill={colors.productSubdued}
        />
        <Path d="M20 88h100" />
      </G>
      <G stroke={colors.inkTertiary} strokeWidth={2.5} strokeLinecap="round">
        <Path d="M63 70v3M79 71v3M68 80q3.5-3 7 0" />
      </G>
    </Svg>
  );
}
