import { Children, createContext, type ReactNode, type Ref, useContext } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps, type StyleProp, type TextStyle } from 'react-native';
import { FittingText } from './FittingText';
import { SpokenAlert } from './SpokenAlert';
import { type BoxStyleProps, splitStyleProps, type TextStyleProps } from './styleProps';
import { useTheme } from './theme/ThemeContext';
import type { FontFamily, TextVariant } from './theme/theme';
import { keyPress } from './touchables/keyPress';

export type TextProps = BoxStyleProps &
  TextStyleProps &
  Omit<NativeTextProps, 'style'> & {
    variant?: TextVariant;
    fontFamily?: FontFamily;
    style?: StyleProp<TextStyle>;
    /** Entries of a shared style sheet; `style` wins over them. */
    css?: StyleProp<TextStyle>;
    ref?: Ref<NativeText>;
  };

const heavier: Partial<Record<FontFamily, FontFamily>> = {
  'Inter-Regular': 'Inter-SemiBold',
  'Inter-Medium': 'Inter-SemiBold',
  'NeueHaasDisplay-Mediu': 'NeueHaasGroteskDisplayPro',
};

// Each family is one face of one weight: asked for bold, a platform would smear it instead of taking the bold face.
function withRealWeight({ fontWeight, ...style }: TextStyle): TextStyle {
  const family = style.fontFamily as FontFamily;
  if (fontWeight === 'bold' || Number(fontWeight) >= 600) {
    return { ...style, fontFamily: heavier[family] ?? family };
  }
  return Number(fontWeight) === 500 && family === 'Inter-Regular' ? { ...style, fontFamily: 'Inter-Medium' } : style;
}

// Digits of one width, so that a live price or a clock does not dance. Words keep the face's own: the other set stretches
// their hyphens.
const tabular: TextStyle = { fontVariant: ['tabular-nums'] };
const wordsOf = (children: ReactNode) =>
  Children.toArray(children)
    .filter((child) => typeof child !== 'object')
    .join('');
const isFigure = (children: ReactNode) => {
  const words = wordsOf(children);
  return !/[a-z]{2}|[A-Z]-/.test(words) || /\d:\d/.test(words);
};

const InsideText = createContext(false);

/** A text in a style of the theme. Inside another text it takes over that one's look, but for what it is given. */
export function Text({ variant, style, css, children, ...props }: TextProps) {
  const { theme } = useTheme();
  const inside = useContext(InsideText);
  const { style: given, rest } = splitStyleProps(props, theme);
  const base = inside && !variant ? undefined : theme.textVariants[variant ?? 'label14'];
  // A size of its own outgrows the variant's line.
  const line = given.fontSize && !given.lineHeight ? { lineHeight: undefined } : undefined;
  const own: TextStyle = {
    ...(inside ? undefined : { color: theme.colors.inkPrimary }),
    ...(isFigure(children) && tabular),
    ...base,
    ...line,
    ...given,
  };
  const Drawn = props.adjustsFontSizeToFit ? FittingText : NativeText;
  const role = props.accessibilityRole ?? (props.onPress && 'link');
  const plain = typeof children === 'string' || typeof children === 'number';
  return (
    <Drawn
      maxFontSizeMultiplier={2}
      {...keyPress(role, props.onPress)}
      {...rest}
      accessibilityRole={role}
      style={[own.fontWeight ? withRealWeight(own) : own, css, style]}
    >
      {plain || inside ? children : <InsideText.Provider value={true}>{children}</InsideText.Provider>}
      {props.role === 'alert' && <SpokenAlert text={wordsOf(children)} />}
    </Drawn>
  );
}
