/*
 * Turns the shorthand props of the primitives into React Native styles. The lists of prop names
 * feed both the public types and one look-up map, so a name added to a list is typed and sorted
 * from the same place. splitStyleProps uses the map to resolve tokens in the theme and to separate
 * style from the other props; splitMargins uses it only to recognise margins and leaves their
 * values as they are.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { ColorToken, RadiusToken, ShadowVariant, SpacingToken, Theme } from './theme/theme';

/**
 * A string is a token to look up in the theme; a number is used as it is.
 */
type Spacing = SpacingToken | number;
type Radius = RadiusToken | number;

const SPACING = {
  m: 'margin',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  p: 'padding',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  pr: 'paddingRight',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
  margin: 'margin',
  marginTop: 'marginTop',
  marginBottom: 'marginBottom',
  marginLeft: 'marginLeft',
  marginRight: 'marginRight',
  marginHorizontal: 'marginHorizontal',
  marginVertical: 'marginVertical',
  padding: 'padding',
  paddingTop: 'paddingTop',
  paddingBottom: 'paddingBottom',
  paddingLeft: 'paddingLeft',
  paddingRight: 'paddingRight',
  paddingHorizontal: 'paddingHorizontal',
  paddingVertical: 'paddingVertical',
  gap: 'gap',
  rowGap: 'rowGap',
  columnGap: 'columnGap',
} as const;

/**
 * BoxStyleProps leaves out color, yet the map knows it, so at run time it is taken as a style for
 * whichever primitive gets it.
 */
const COLOR = {
  bg: 'backgroundColor',
  backgroundColor: 'backgroundColor',
  borderColor: 'borderColor',
  borderTopColor: 'borderTopColor',
  borderBottomColor: 'borderBottomColor',
  borderLeftColor: 'borderLeftColor',
  borderRightColor: 'borderRightColor',
  color: 'color',
} as const;

const RADIUS = [
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
  'borderBottomStartRadius',
  'borderBottomEndRadius',
] as const;

/**
 * These have no family in the theme: their values reach the style unchanged.
 */
const PLAIN = [
  'flex',
  'flexDirection',
  'flexGrow',
  'flexShrink',
  'flexBasis',
  'flexWrap',
  'alignItems',
  'alignSelf',
  'alignContent',
  'justifyContent',
  'width',
  'height',
  'minWidth',
  'minHeight',
  'maxWidth',
  'maxHeight',
  'position',
  'top',
  'right',
  'bottom',
  'left',
  'zIndex',
  'overflow',
  'opacity',
  'elevation',
  'borderWidth',
  'borderTopWidth',
  'borderBottomWidth',
  'borderLeftWidth',
  'borderRightWidth',
  'borderStyle',
  'shadowOffset',
  'shadowOpacity',
  'shadowRadius',
] as const;

const TEXT = [
  'fontFamily',
  'fontWeight',
  'fontSize',
  'lineHeight',
  'fontVariant',
  'textAlign',
  'textDecorationLine',
  'textTransform',
] as const;

/** Layout, spacing, colours and corners, as every primitive takes them. Raw colours go into `style`. */
export type BoxStyleProps = { [K in keyof typeof SPACING]?: Spacing } & {
  [K in Exclude<keyof typeof COLOR, 'color'>]?: ColorToken;
} & { [K in (typeof RADIUS)[number]]?: Radius } & Pick<ViewStyle, (typeof PLAIN)[number]> & {
    shadowVariant?: ShadowVariant;
  };

/**
 * fontFamily is left out of this type, so a component that accepts it has to declare it itself;
 * splitStyleProps still moves it into the style.
 */
export type TextStyleProps = Pick<TextStyle, Exclude<(typeof TEXT)[number], 'fontFamily'>> & { color?: ColorToken };

type Family = 'spacing' | 'colors' | 'borderRadii' | 'shadowVariants' | undefined;

// One look-up a prop: style name and, for token props, the family of the theme that gives the value.
const styleProps = new Map<string, [name: string, family: Family]>([
  ...Object.entries(SPACING).map(([prop, name]) => [prop, [name, 'spacing']] as const),
  ...Object.entries(COLOR).map(([prop, name]) => [prop, [name, 'colors']] as const),
  ...RADIUS.map((name) => [name, [name, 'borderRadii']] as const),
  ...[...PLAIN, ...TEXT].map((name) => [name, [name, undefined]] as const),
  ['shadowVariant', ['', 'shadowVariants']],
] as [string, [string, Family]][]);

/** Parts the style props of a primitive from its other props and gives their values in the theme. */
export function splitStyleProps(props: object, theme: Theme) {
  const style: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  // Props are taken in their given order, so of two names for one style, such as mx and
  // marginHorizontal, the later wins. A style prop that is undefined is dropped and cannot wipe
  // out an earlier value; any other prop stays in rest even when undefined.
  for (const [prop, value] of Object.entries(props)) {
    const target = styleProps.get(prop);
    if (!target) {
      rest[prop] = value;
    } else if (value !== undefined) {
      const [name, family] = target;
      // A shadow variant stands for several styles at once, so they are merged in, and the empty
      // name in the map is never used as a style key.
      if (family === 'shadowVariants') {
        Object.assign(style, theme.shadowVariants[value as ShadowVariant]);
      } else if (family && typeof value === 'string') {
        // px="m" sets paddingHorizontal to theme.spacing.m, while px={12} falls through to the
        // branch below and sets 12. A string that the family does not hold gives undefined.
        style[name] = (theme[family] as Record<string, unknown>)[value];
      } else {
        style[name] = value;
      }
    }
  }
  return { style, rest };
}

/** Takes the margins out of the props of a control that is drawn in a box of its own: they belong around that box. */
export function splitMargins<Props extends object>(props: Props) {
  const margins: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [prop, value] of Object.entries(props)) {
    // The test is on the full style name, so mx counts through 'marginHorizontal', while px, gap
    // and props unknown to the map go to rest. Both parts keep the original prop names and
    // unresolved tokens, ready to be passed on to a primitive.
    const isMargin = styleProps.get(prop)?.[0].startsWith('margin');
    (isMargin ? margins : rest)[prop] = value;
  }
  return [margins as BoxStyleProps, rest as Props] as const;
}
