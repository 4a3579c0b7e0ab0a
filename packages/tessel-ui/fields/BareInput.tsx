import { afterPaint } from 'packages/platform/afterPaint';
import { GroupedInput } from 'packages/platform/groupedInput';
import { type ComponentRef, type Ref, useInsertionEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { useTheme } from '../theme/ThemeContext';

export type BareInputProps = TextInputProps & {
  /**
   * What the field will show after an edit. With it a key costs no more than the field: its owner, and all that depends on
   * the text, hear of it once the text stands there.
   */
  preview?: (typed: string) => string;
  /** For figures that `value` brings in groups while they are typed. */
  isGrouped?: boolean;
  /** Tells the frame around the field when to light up. */
  onFocusChange?: (isFocused: boolean) => void;
  ref?: Ref<ComponentRef<typeof TextInput>>;
};

/** The text field below all others: in the theme's face and ink, and without a frame of its own. */
export function BareInput({
  preview,
  isGrouped = false,
  value,
  onChangeText,
  onFocusChange,
  onFocus,
  onBlur,
  style,
  ...props
}: BareInputProps) {
  const { colors } = useTheme();
  const [draft, setDraft] = useState<string>();
  const tell = useRef(onChangeText);
  // A grouped field may go on with the next key as soon as it is drawn.
  useInsertionEffect(() => {
    tell.current = onChangeText;
  });
  const type = (typed: string) => {
    setDraft(preview?.(typed));
    afterPaint(() => {
      setDraft(undefined);
      tell.current?.(typed);
    });
  };
  const Field = isGrouped ? GroupedInput : TextInput;
  return (
    <Field
      underlineColorAndroid="transparent"
      cursorColor={colors.productPrimary}
      selectionColor={colors.productPrimary}
      placeholderTextColor={colors.inkTertiary}
      maxFontSizeMultiplier={2}
      {...props}
      value={draft ?? value}
      onChangeText={preview ? type : onChangeText}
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
