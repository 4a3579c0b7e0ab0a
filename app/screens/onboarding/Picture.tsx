/*
 * Draws one onboarding picture on a dark panel and uncovers it with a curtain of the panel's
 * colour. The page's id picks the drawing; `isActive` starts a shared value that runs from 0 to 1
 * and moves the curtain out to the right. The ground pattern lies above the curtain, so it stays
 * in sight while the drawing is still hidden.
 */
import { AnimatedBox, Box, darkTheme } from 'packages/tessel-ui';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Easing, ReduceMotion, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import Svg, { Circle, Defs, G, Line, Path, Pattern, Rect } from 'react-native-svg';
import type { PageId } from './pages';

// The panel is a night sky in both themes, as the value card is.
const { colors } = darkTheme;
/**
 * Width of the drawings' own units. The view box is 375 by 300, the same ratio as the panel, and
 * begins at y 28, so a drawing shows from y 28 to 328 at whatever size.
 */
const CANVAS = 375;
const TILE = 52;
/**
 * The four corners of a tile. Circles around them with radius 52 / √2, about 36.8, all pass
 * through its middle at 26, 26, and the arcs join up from tile to tile.
 */
const CORNERS = [0, TILE].flatMap((x) => [0, TILE].map((y) => [x, y] as const));

/**
 * The pattern's id differs by page because the pictures share one document in a browser, where
 * `url(#…)` looks an element up by its id.
 */
const Ground = ({ id }: { id: string }) => (
  <Svg style={StyleSheet.absoluteFill} width="100%" height="100%">
    <Defs>
      <Pattern id={`onboarding-${id}`} width={TILE} height={TILE} patternUnits="userSpaceOnUse">
        {CORNERS.map(([x, y]) => (
          <Circle
            key={`${x}-${y}`}
            cx={x}
            cy={y}
            r={TILE / Math.SQRT2}
            stroke="#8E9BF0"
            strokeWidth={0.8}
            fill="none"
          />
        ))}
      </Pattern>
    </Defs>
    <Rect width="100%" height="100%" fill={`url(#onboarding-${id})`} opacity={0.22} />
  </Svg>
);

const rising = 'M28 236 62 224 92 230 122 196 152 206 184 166 214 178 246 132 278 144 310 96 347 78';
/**
 * Each is x, top and height of the body, and 1 for a rise. The wick reaches 16 past both ends: the
 * first runs from 192 to 264. The x is also the key, so none may occur twice.
 */
const candles = [
  [56, 208, 40, 1],
  [94, 190, 46, 1],
  [132, 200, 34, 0],
  [170, 164, 50, 1],
  [208, 150, 38, 0],
  [246, 122, 54, 1],
  [284, 106, 40, 1],
  [322, 92, 46, 1],
] as const;
const nodes = [
  [188, 96],
  [92, 150],
  [284, 150],
  [124, 252],
  [252, 252],
] as const;

const drawings: Record<PageId, React.ReactNode> = {
  retail: (
    <G>
      <Line x1={28} x2={347} y1={238} y2={238} stroke="#8E9BF0" strokeDasharray="2 6" opacity={0.6} />
      <Path d={rising} stroke="#fff" strokeWidth={4} strokeLinecap="round" strokeLinejoin="round" />
      <Circle cx={347} cy={78} r={8} fill={colors.alertSuccess} />
    </G>
  ),
  pro: (
    <G>
      {candles.map(([x, y, height, isUp]) => {
        const color = isUp ? colors.chartGreen : colors.chartRed;
        return (
          <G key={x}>
            <Line x1={x} x2={x} y1={y - 16} y2={y + height + 16} stroke={color} strokeWidth={2} strokeLinecap="round" />
            <Rect x={x - 9} y={y} width={18} height={height} rx={3} fill={color} />
          </G>
        );
      })}
    </G>
  ),
  web3: (
    <G>
      {nodes.map(([x, y]) => (
        <Line key={`l${x}`} x1={188} y1={184} x2={x} y2={y} stroke="#8E9BF0" strokeWidth={2} />
      ))}
      {nodes.map(([x, y]) => (
        <Circle key={`c${x}`} cx={x} cy={y} r={13} fill="#1C2150" stroke="#fff" strokeWidth={3} />
      ))}
      <Circle cx={188} cy={184} r={40} fill="#fff" />
      <Path
        d="M178 190a10 10 0 1 1 9.5 7l-3 3v5h-6v5h-7v-7z"
        transform="translate(8 -12)"
        stroke="#27379e"
        strokeWidth={4}
        strokeLinejoin="round"
      />
    </G>
  ),
};

type Props = { id: PageId; size: number; durationMs: number; isActive: boolean };

/** A picture that draws itself from left to right while its page is in view. */
export function Picture({ id, size, durationMs, isActive }: Props) {
  const shown = useSharedValue(0);
  useEffect(() => {
    // Closes the curtain first, so that a page which comes into view again draws itself anew.
    shown.value = 0;
    if (!isActive) return;
    // With 5590 ms the curtain waits 200 ms, then moves for 2795 ms, and the finished picture
    // stands for the rest.
    shown.value = withDelay(
      200,
      withTiming(1, {
        duration: durationMs * 0.5,
        easing: Easing.out(Easing.cubic),
        reduceMotion: ReduceMotion.System,
      }),
    );
  }, [isActive, durationMs, shown]);
  const curtain = useAnimatedStyle(() => ({ transform: [{ translateX: shown.value * size }] }));
  const height = size * 0.8;

  return (
    <Box width={size} height={height} borderRadius={32} overflow="hidden" style={styles.panel} aria-hidden>
      <Svg width={size} height={height} viewBox={`0 28 ${CANVAS} ${CANVAS * 0.8}`} fill="none">
        {drawings[id]}
      </Svg>
      <AnimatedBox style={[StyleSheet.absoluteFill, styles.panel, curtain]} />
      <Ground id={id} />
    </Box>
  );
}

const styles = StyleSheet.create({ panel: { backgroundColor: '#1B2250' } });
