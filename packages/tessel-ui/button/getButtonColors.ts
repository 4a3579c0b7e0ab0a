/*
 * Works out the colours and border width of a button from its variant and the caller's overrides.
 * A table holds one full set for each variant; getButtonColors picks a set and then lets each
 * override replace its own field. The result is a new object each time, so a caller that changes
 * it leaves the table as it was.
 */
import type { ColorToken } from '../theme/theme';

export type ButtonVariant =
  | 'primary'
  | 'secondary'
  | 'tertiary'
  | 'danger'
  | 'success'
  | 'text-button'
  | 'underlined-button'
  | '3rd-party-button';

interface ButtonColors {
  backgroundColor: ColorToken;
  textColor: ColorToken;
  borderColor: ColorToken;
  borderWidth: number;
  highlightColor: ColorToken;
}

const colours = (
  backgroundColor: ColorToken,
  textColor: ColorToken,
  borderColor: ColorToken,
  borderWidth: number,
  highlightColor: ColorToken,
): ButtonColors => ({ backgroundColor, textColor, borderColor, borderWidth, highlightColor });

const variants: Record<ButtonVariant, ButtonColors> = {
  primary: colours('primaryPrimary', 'staticLight', 'primaryPrimary', 0, 'highlightProduct'),
  secondary: colours('transparent', 'primaryPrimary', 'primaryPrimary', 1, 'highlightSubdued'),
  tertiary: colours('transparent', 'primaryPrimary', 'transparent', 0, 'highlightSubdued'),
  danger: colours('dangerPrimary', 'staticLight', 'dangerPrimary', 0, 'highlightDanger'),
  success: colours('successPrimary', 'staticLight', 'successPrimary', 0, 'highlightSuccess'),
  'text-button': colours('transparent', 'primaryPrimary', 'transparent', 0, 'highlightCanvas'),
  'underlined-button': colours('transparent', 'primaryPrimary', 'transparent', 0, 'highlightCanvas'),
  '3rd-party-button': colours('transparent', 'inkPrimary', 'inkPrimary', 1, 'highlightCanvas'),
};

/**
 * Like the '3rd-party-button' set but with a border width of 0. It stands in when the table has no
 * entry for the variant.
 */
const plain = colours('transparent', 'inkPrimary', 'inkPrimary', 0, 'highlightCanvas');

interface Wanted {
  variant?: ButtonVariant;
  customButtonColor?: ColorToken;
  customTextColor?: ColorToken;
  customBorderColor?: ColorToken;
  customBorderWidth?: number;
  customHighlightColor?: ColorToken;
}

/** The colours of a button. An override counts when it says something: a border width of 0 keeps the variant's. */
export function getButtonColors({ variant = 'primary', ...custom }: Wanted): ButtonColors {
  // The default 'primary' covers only an undefined variant. A null or an unknown name that slips
  // past the types finds no entry here and gets the plain set instead of failing on
  // own.backgroundColor below.
  const own = variants[variant] ?? plain;
  return {
    backgroundColor: custom.customButtonColor || own.backgroundColor,
    textColor: custom.customTextColor || own.textColor,
    borderColor: custom.customBorderColor || own.borderColor,
    borderWidth: custom.customBorderWidth || own.borderWidth,
    highlightColor: custom.customHighlightColor || own.highlightColor,
  };
}
