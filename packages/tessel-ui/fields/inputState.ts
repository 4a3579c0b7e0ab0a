/*
 * Decides how a text field looks. computeInputState reduces switches, focus and the caller's state
 * to a single state; a table maps that to colour tokens, and the getters turn tokens into colours
 * of the current theme. createTextInputStyles gathers the result into one style for the frame and
 * one for the text.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { Colors, ColorToken } from '../theme/theme';

export type TextInputState = 'default' | 'active' | 'error' | 'disabled';
export type InputVariant = 'default' | 'dropdown' | 'clear' | 'button';

interface Situation {
  disabled?: boolean;
  editable?: boolean;
  isFocused?: boolean;
  state?: TextInputState;
}

/** A focused field looks active even where its caller reports an error: the error shows when the typing is done. */
export function computeInputState({
  disabled = false,
  editable = true,
  isFocused = false,
  state = 'default',
}: Situation): TextInputState {
  // Being switched off outranks focus and error: a disabled field with state 'error' comes out as
  // 'disabled'.
  if (!editable || disabled) return 'disabled';
  return isFocused ? 'active' : state;
}

const looks: Record<TextInputState, { border: ColorToken; background: ColorToken; text: ColorToken }> = {
  default: { border: 'outline', background: 'canvasPrimary', text: 'inkPrimary' },
  active: { border: 'productPrimary', background: 'canvasPrimary', text: 'inkPrimary' },
  error: { border: 'inkDanger', background: 'canvasPrimary', text: 'inkPrimary' },
  disabled: { border: 'outline', background: 'canvasSecondary', text: 'inkTertiary' },
};

interface Look {
  colors: Colors;
  state?: TextInputState;
}

/**
 * A token given by the caller wins over the one of the state, as it does for the background. The
 * text colour follows the state alone.
 */
export const getTextInputBorderColor = ({
  borderColor,
  colors,
  state = 'default',
}: Look & { borderColor?: ColorToken }) => colors[borderColor ?? looks[state].border];

export const getBackgroundColor = ({
  backgroundColor,
  colors,
  state = 'default',
}: Look & { backgroundColor?: ColorToken }) => colors[backgroundColor ?? looks[state].background];

export const getTextInputTextColor = ({ colors, state = 'default' }: Look) => colors[looks[state].text];

interface Styled extends Look {
  backgroundColor?: ColorToken;
  borderColor?: ColorToken;
  multiline?: boolean;
  variant?: InputVariant;
}

/**
 * Whatever is not multiline or variant is handed on to the getters, the colour overrides included.
 */
export function createTextInputStyles({ multiline, variant = 'default', ...look }: Styled): {
  container: ViewStyle;
  input: TextStyle;
} {
  return {
    container: { backgroundColor: getBackgroundColor(look), borderColor: getTextInputBorderColor(look) },
    input: {
      color: getTextInputTextColor(look),
      flex: 1,
      fontFamily: 'Inter-Regular',
      fontSize: 14,
      height: multiline ? 58 : 22,
      paddingRight: variant === 'default' ? 0 : 8,
    },
  };
}
