import type { ComponentRef, Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { useTheme } from '../theme/ThemeContext';

export type BareInputProps = TextInputProps & {
  /** Tells the frame around the field when to light up. */
  onFocusChange?: (isFocused: boolean) => void;
  ref?: Ref<ComponentRef<typeof TextInput>>;
};

/** The text field below all others: in the theme's face and ink, and without a frame of its own. */
export function BareInput({ onFocusChange, onFocus, onBlur, style, ...props }: BareInputProps) {
  const { colors } = useTheme();
  return (
    <TextInput
      underlineColorAndroid="transparent"
      cursorColor={colors.productPrimary}
      selectionColor={colors.productPrimary}
      placeholderTextColor={colors.inkTertiary}
      maxFontSizeMultiplier={2}
      {...props}
      onFocus={(event) => {
        onFocusChange?.(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        onFocusChange?.(false);
        onBlur?.(event);
      }}
      style={[styles.bare, { color: colors.inkPrimary }, style]}
    />
  );
}

const styles = StyleSheet.create({
  bare: { minWidth: 0, padding: 0, outlineWidth: 0, outlineStyle: 'solid', fontFamily: 'Inter-Regular', fontSize: 14 },
});
