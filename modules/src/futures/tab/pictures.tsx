/*
 * Keeps small line drawings as lists of strokes and draws the one asked for by name as an SVG. The
 * strokes name theme colours, which are looked up only when drawn, so a picture follows the theme
 * in use.
 */
import { useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import Svg, { Path } from 'react-native-svg';

/**
 * Without its own values a stroke is drawn in productPrimary, 5 wide and undashed.
 */
type Stroke = { d: string; color?: ColorToken; width?: number; dash?: string };
/**
 * The const assertion keeps these as literal names; as plain strings they would not pass for a
 * ColorToken.
 */
const [up, down, soft] = ['alertSuccess', 'alertDanger', 'inkTertiary'] as const;

/**
 * Starts and ends inside the two dashed levels of b3, at heights 40 and 140.
 */
const line = 'M20 120l35-28 30 16 40-52 25 18 30-38';

/** Drawn with few lines: what each card speaks of. */
const drawings = {
  // Two ways to go.
  a1: [
    { d: 'M62 140V60m-26 26 26-26 26 26', color: up, width: 8 },
    { d: 'M138 60v80m-26-26 26 26 26-26', color: down, width: 8 },
  ],
  // A small weight lifts a large one.
  a2: [
    { d: 'M30 130 170 90M100 110l-18 40h36z' },
    { d: 'M40 108a12 12 0 1 0 .1 0z', color: soft },
    { d: 'M150 32a30 30 0 1 0 .1 0z' },
  ],
  // How much is at risk.
  a3: [
    { d: 'M35 135a65 65 0 0 1 24-66', color: up, width: 10 },
    { d: 'M68 64a65 65 0 0 1 64 0', color: 'alertWarning', width: 10 },
    { d: 'M141 69a65 65 0 0 1 24 66', color: down, width: 10 },
    { d: 'm100 130-26-34M100 122a8 8 0 1 0 .1 0z' },
  ],
  b1: [
    { d: 'M40 50v90M32 70h16v50H32zM100 30v80M92 45h16v45H92zM160 35v70M152 50h16v30h-16z', color: up },
    { d: 'M70 60v75M62 75h16v40H62zM130 45v80M122 60h16v45h-16z', color: down },
  ],
  b2: [
    { d: 'M35 140v-20h25v20zM75 140V95h25v45zM115 140V65h25v75zM155 140V35h25v105z' },
    { d: 'M25 150h160', color: soft },
  ],
  b3: [{ d: line }, { d: 'M15 40h170', color: up, dash: '8 8' }, { d: 'M15 140h170', color: down, dash: '8 8' }],
} satisfies Record<string, Stroke[]>;

/**
 * Follows the keys of the drawings, so a new drawing can be asked for without a change here.
 */
export type Picture = keyof typeof drawings;

/**
 * The height is 0.9 of the size, the ratio of the 200 by 180 view box: size 100 gives 100 by 90.
 * Paths are keyed by their own data, so no two strokes of one drawing may share the same path.
 */
export function FuturesPicture({ name, size }: { name: Picture; size: number }) {
  const { colors } = useTheme();
  return (
    <Svg width={size} height={size * 0.9} viewBox="0 0 200 180" fill="none" aria-hidden>
      {(drawings[name] as Stroke[]).map(({ d, color = 'productPrimary', width = 5, dash }) => (
        <Path
          key={d}
          d={d}
          stroke={colors[color]}
          strokeWidth={width}
          strokeDasharray={dash}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </Svg>
  );
}
