/*
 * Builds one flat table of small styles from the light theme's spacing, radii and text sizes.
 * `family` crosses a table of sides with a table of sizes to generate the margin, padding, radius
 * and border width entries; the others are written out by hand. All of it is computed once, when
 * the module loads, so no entry follows a later change of theme.
 */
import { lightTheme } from 'packages/tessel-ui';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

const { borderRadii, spacing, textVariants } = lightTheme;

export const K_EXTRA_EXTRA_SMALL_SIZE = spacing.xxs;
export const K_EXTRA_SMALL_SIZE = spacing.xs;
export const K_SMALL_SIZE = spacing.s;
export const K_MEDIUM_SIZE = spacing.m;

/**
 * Kept apart from `sides` because React Native has no border width for vertical or horizontal
 * pairs.
 */
const edges = { a: '', t: 'Top', b: 'Bottom', l: 'Left', r: 'Right' };
const sides = { ...edges, v: 'Vertical', h: 'Horizontal' };
/**
 * `n` lets a list take back an earlier margin or padding: `mtn` sets `marginTop` to 0.
 */
const sizes = { ...spacing, n: 0 };
const widths = { s: 1, m: 2 };

/**
 * Template literal types accept no symbol keys, so only the string keys are kept.
 */
type Names<Table> = Extract<keyof Table, string>;

/** One style for each side and size, named by the letters of all three. */
function family<Letters extends string, Sides extends Record<string, string>, Sizes extends Record<string, number>>(
  letters: Letters,
  property: (side: string) => string,
  sides: Sides,
  sizes: Sizes,
) {
  const styles: Record<string, ViewStyle> = {};
  for (const [side, sideName] of Object.entries(sides)) {
    for (const [size, value] of Object.entries(sizes)) {
      // For `m`, `t` and `s` this writes `mts: { marginTop: spacing.s }`.
      styles[letters + side + size] = { [property(sideName)]: value };
    }
  }
  // `Object.entries` loses the literal keys; the cast restores them, so that a misspelt style name
  // fails to compile.
  return styles as Record<`${Letters}${Names<Sides>}${Names<Sizes>}`, ViewStyle>;
}

/**
 * Drops whatever else a text variant holds, so that the font family is chosen separately through
 * the `fw` entries.
 */
const textSize = ({ fontSize, lineHeight }: TextStyle): TextStyle => ({ fontSize, lineHeight });

/**
 * Single-purpose styles, combined in lists. `mbxs` is a bottom margin of `xs`, `phn` no padding left and right,
 * `bram` the radius `m` on all corners, `bwbs` a thin border below.
 */
export const commonStyles = StyleSheet.create({
  ...family('m', (side) => `margin${side}`, sides, sizes),
  ...family('p', (side) => `padding${side}`, sides, sizes),
  ...family('br', () => 'borderRadius', { a: '' }, borderRadii),
  ...family('bw', (side) => `border${side}Width`, edges, widths),
  fwr: { fontFamily: 'Inter-Regular' },
  fwm: { fontFamily: 'NeueHaasDisplay-Mediu' },
  fwsb: { fontFamily: 'Inter-SemiBold' },
  fwb: { fontFamily: 'NeueHaasGroteskDisplayPro' },
  label10: textSize(textVariants.label10),
  label12: textSize(textVariants.label12),
  label14: textSize(textVariants.label14),
  label16: textSize(textVariants.label16),
  label20: textSize(textVariants.label20),
  h1: textSize(textVariants.h1),
  h2: textSize(textVariants.h2),
  h3: textSize(textVariants.h3),
  h20: { fontFamily: 'NeueHaasDisplay-Mediu', ...textSize(textVariants.h3) },
  tac: { textAlign: 'center' },
  flex1: { flex: 1 },
  flexMiddle: { alignItems: 'center', justifyContent: 'center' },
});
