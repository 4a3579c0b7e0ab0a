/*
 * Joins a table of colours with sizes, radii, text styles and shadows into the light and the dark
 * theme. The token types are read off these tables, so a new entry there is a new token without
 * another line. Both themes share one set of sizes and text styles; they differ in colours and
 * shadows alone.
 */
import { darkColors } from './darkColors';
import { lightColors } from './lightColors';

export type ColorToken = keyof typeof lightColors;
/**
 * The light table decides which tokens exist; the dark one must have a value for each of them to
 * fit this type.
 */
export type Colors = Record<ColorToken, string>;

const spacing = { none: 0, xxxs: 4, xxs: 6, xs: 8, s: 12, m: 16, l: 20, xl: 24, xxl: 32, xxxl: 40 };

/**
 * "full" is more than half the height of any usual control, which makes its ends round.
 */
const borderRadii = { none: 0, xxs: 4, xs: 8, s: 12, sm: 14, m: 16, l: 20, xl: 24, xxl: 32, full: 999 };

export type FontFamily =
  | 'Inter-Regular'
  | 'Inter-Medium'
  | 'Inter-SemiBold'
  | 'NeueHaasDisplay-Mediu'
  | 'NeueHaasGroteskDisplayPro'
  | 'IBMPlexMono-Regular';

/**
 * Three numbers in a row that the compiler can't tell apart: size, line height, letter spacing.
 */
const text = (fontFamily: FontFamily, fontSize: number, lineHeight: number, letterSpacing: number) => ({
  fontFamily,
  fontSize,
  lineHeight,
  letterSpacing,
});

const textVariants = {
  label10: text('Inter-Regular', 10, 14, 0.1),
  label12: text('Inter-Regular', 12, 16, 0),
  label14: text('Inter-Regular', 14, 20, -0.05),
  label16: text('Inter-Regular', 16, 24, -0.1),
  label20: text('Inter-SemiBold', 20, 28, -0.3),
  h1: text('NeueHaasDisplay-Mediu', 28, 34, -0.4),
  h2: text('NeueHaasDisplay-Mediu', 24, 30, -0.3),
  h3: text('NeueHaasDisplay-Mediu', 20, 26, -0.2),
  h36: text('NeueHaasGroteskDisplayPro', 36, 42, -0.5),
};

export type SpacingToken = keyof typeof spacing;
export type RadiusToken = keyof typeof borderRadii;
export type TextVariant = keyof typeof textVariants;
export type ShadowVariant = 'shadowXs' | 'shadowS' | 'shadowM' | 'shadowL';

/**
 * Each record needs all tokens of its table, so a theme can't leave one out.
 */
export interface Theme {
  colors: Colors;
  spacing: Record<SpacingToken, number>;
  borderRadii: Record<RadiusToken, number>;
  textVariants: Record<TextVariant, ReturnType<typeof text>>;
  shadowVariants: Record<ShadowVariant, { boxShadow: string }>;
}

/** Shadows deepen from a lifted segment to a popup; `rgb` and the four opacities are the theme's own. */
const shadows = (rgb: string, [xs, s, m, l]: [number, number, number, number]): Theme['shadowVariants'] => ({
  shadowXs: { boxShadow: `0px 1px 2px rgba(${rgb}, ${xs})` },
  shadowS: { boxShadow: `0px 2px 8px rgba(${rgb}, ${s})` },
  shadowM: { boxShadow: `0px 8px 20px rgba(${rgb}, ${m})` },
  shadowL: { boxShadow: `0px 16px 40px rgba(${rgb}, ${l})` },
});

/** Code compares the active theme with these two by identity: never copy them. */
export const lightTheme: Theme = {
  colors: lightColors,
  spacing,
  borderRadii,
  textVariants,
  shadowVariants: shadows('20, 22, 43', [0.05, 0.07, 0.1, 0.16]),
};

/**
 * Black shadows, and far stronger ones: 0.4 to 0.7 against 0.05 to 0.16 in the light theme.
 */
export const darkTheme: Theme = {
  colors: darkColors,
  spacing,
  borderRadii,
  textVariants,
  shadowVariants: shadows('0, 0, 0', [0.4, 0.5, 0.6, 0.7]),
};
