/*
 * Lays a faint line pattern over its parent, fading out from one edge. One tile of circles repeats
 * as an SVG pattern, a gradient fills a mask, and the last Rect paints the pattern through that
 * mask. It takes no touches and is hidden from screen readers.
 */
import { useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Mask, Pattern, Rect, Stop } from 'react-native-svg';

const TILE = 44;
/**
 * Half the tile's diagonal, 44 / 1.414 = 31.1, so the circles around all four corners meet in the
 * tile's centre. Another divisor would break the petals.
 */
const RADIUS = TILE / Math.SQRT2;
/**
 * Gives [0, 0], [0, 44], [44, 0] and [44, 44]. A tile is clipped at its edges, so it shows a
 * quarter of each circle, and its neighbours add the rest.
 */
const CORNERS = [0, TILE].flatMap((x) => [0, TILE].map((y) => [x, y] as const));

/** Where the pattern is strongest; from there it fades. */
const fades = {
  top: { line: { x1: '0', y1: '0', x2: '0', y2: '1' }, end: 0.38 },
  right: { line: { x1: '1', y1: '0', x2: '0', y2: '0' }, end: 0.7 },
};

/**
 * `from` is the edge where the lines are strongest: from 'top' they are gone at 38% of the height,
 * from 'right' at 70% of the width. `opacity` dims the whole on top of that.
 */
type Props = { from?: keyof typeof fades; color?: ColorToken; opacity?: number };

/** Overlapping circles from Indonesian cloth, as fine as the lines of a banknote: the app's one ornament. */
export function Kawung({ from = 'top', color = 'productPrimary', opacity = 0.13 }: Props) {
  const { colors } = useTheme();
  // The names are global to a web page.
  const id = useId().replace(/\W/g, '');
  return (
    <Svg style={StyleSheet.absoluteFill} width="100%" height="100%" aria-hidden pointerEvents="none">
      <Defs>
        <Pattern id={`tile${id}`} width={TILE} height={TILE} patternUnits="userSpaceOnUse">
          {CORNERS.map(([x, y]) => (
            <Circle key={`${x} ${y}`} cx={x} cy={y} r={RADIUS} stroke={colors[color]} strokeWidth={0.9} fill="none" />
          ))}
        </Pattern>
        <LinearGradient id={`fade${id}`} {...fades[from].line}>
          <Stop offset="0" stopColor="#fff" stopOpacity={1} />
          <Stop offset={fades[from].end} stopColor="#fff" stopOpacity={0} />
        </LinearGradient>
        <Mask id={`mask${id}`}>
          <Rect width="100%" height="100%" fill={`url(#fade${id})`} />
        </Mask>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#tile${id})`} mask={`url(#mask${id})`} opacity={opacity} />
    </Svg>
  );
}
