/*
 * Draws a wrapped gift box with a bow, a shadow and a few small marks around it. The drawing is
 * decoration and is hidden from screen readers.
 */
import { useTheme } from 'packages/tessel-ui';
import Svg, { Circle, G, Path } from 'react-native-svg';

/** A gift that is still closed. */
export function EmptyReward() {
  // Colours come from the theme, so the picture follows a change between light and dark.
  const { colors } = useTheme();
  // Later shapes cover earlier ones: the lid is painted over the top of the box, and the ribbon
  // over both. Reordering them would change the picture.
  return (
    <Svg width={211} height={150} viewBox="0 0 211 150" fill="none" aria-hidden>
      <Path d="M146 124l36-10c5-1.5 3-5-2-4.5l-38 3z" fill={colors.inkPrimary} opacity={0.15} />
      <G stroke={colors.inkPrimary} strokeWidth={1.75} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M66 70h80v54H66z" fill={colors.canvasSecondary} />
        <Path d="M60 52h92v18H60z" fill={colors.canvasPrimary} />
        <Path d="M98 52h16v72H98z" fill={colors.canvasStain} />
        <Path d="M106 52c-8-24-34-26-34-11 0 9 18 11 34 11zm0 0c8-24 34-26 34-11 0 9-18 11-34 11z" />
        <Path d="M28 124h155" />
      </G>
      <G stroke={colors.inkTertiary} strokeWidth={1.75} strokeLinecap="round">
        <Path d="M38 62v10m-5-5h10M172 34v10m-5-5h10M48 96l5 5m0-5l-5 5" />
        <Circle cx={166} cy={78} r={3} />
        <Circle cx={44} cy={32} r={3} />
      </G>
    </Svg>
  );
}
