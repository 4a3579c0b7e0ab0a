/*
 * Draws a decorative picture of a paper cone with thirteen scraps flying out of it, hidden from
 * screen readers. The scraps come from a table of places and turns, the cone from fixed paths, and
 * the colours from the theme.
 */
import { useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import Svg, { Circle, G, Path } from 'react-native-svg';

const colours: ColorToken[] = ['productPrimary', 'alertWarning', 'successPrimary', 'dangerPrimary'];

/** Where each scrap flies, and how far it has turned. */
const scraps = [
  [52, 62, 20],
  [78, 34, 70],
  [112, 22, 10],
  [148, 30, 50],
  [182, 54, 85],
  [200, 92, 30],
  [40, 104, 60],
  [64, 92, 5],
  [94, 62, 40],
  [130, 54, 75],
  [160, 78, 15],
  [182, 120, 55],
  [58, 138, 80],
] as const;

/** A cone out of which paper flies. */
export function Confetti() {
  const { colors } = useTheme();
  return (
    <Svg width={240} height={200} viewBox="0 0 240 200" fill="none" aria-hidden>
      {scraps.map(([x, y, turn], index) => {
        // Colours repeat every four scraps and shapes every three: scrap 5 takes colour 1,
        // alertWarning, and is a strip, as 5 % 3 is 2. The strip is drawn around its own origin,
        // so it turns about its middle.
        const colour = colors[colours[index % colours.length]!];
        return (
          <G key={index} transform={`translate(${x} ${y}) rotate(${turn})`}>
            {index % 3 === 0 ? <Circle r={4} fill={colour} /> : <Path d="M-6 -3h12v6h-12z" fill={colour} />}
          </G>
        );
      })}
      <G stroke={colors.inkPrimary} strokeWidth={1.75} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M86 104l-22 76c-1 4 2 7 6 6l74-26z" fill={colors.subduedProduct} />
        <Path d="M80 126l34 44M73 150l20 27" stroke={colors.productPrimary} />
        <Path d="M86 104c10-6 28 2 42 18s20 34 16 38-24-2-38-18-26-32-20-38z" fill={colors.canvasPrimary} />
        <Path d="M118 118c2-14 10-20 12-34M132 132c14-4 18-16 32-18" stroke={colors.inkTertiary} />
      </G>
    </Svg>
  );
}
