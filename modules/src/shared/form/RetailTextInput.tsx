/*
 * Draws a label, a framed row and a message below it, and cleans what is typed on its way to the
 * caller, who keeps the text. The focus is the only state held here, and it only colours the
 * frame. The variant decides whether the input takes several lines and whether a button to empty
 * it can appear; that button needs a `value` from the caller and a field that may be edited.
 */
import { useTranslation } from 'packages/i18n';
import { Cross } from 'packages/icons/Cross';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { BareInput, type BareInputProps } from 'packages/tessel-ui/fields/BareInput';
import type { TextProps } from 'packages/tessel-ui/Text';
import { type ComponentRef, type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, type TextInput, useWindowDimensions } from 'react-native';
import { transliterate } from './transliterate';

/**
 * `multiline` follows from `variant` and `style` is set by the component, so neither can be given.
 */
type Props = Omit<BareInputProps, 'style' | 'multiline' | 'ref'> & {
  /** "textarea" takes several lines, "clear" can be emptied by one press. */
  variant?: 'text' | 'textarea' | 'clear';
  label?: string;
  /** Inside the frame, before the text. */
  LeftComponent?: ReactNode;
  /**
   * Takes the place of the help, turns the frame red even during focus, and is announced as an
   * alert.
   */
  errorLabel?: string;
  helperLabel?: string;
  /**
   * Spread last on the message, so it also restyles an error.
   */
  helperLabelTextStyle?: TextProps;
  /** Rewrites what is typed before anybody hears of it. */
  formatter?: (text: string) => string;
  ref?: Ref<ComponentRef<typeof TextInput>>;
};

/**
 * The highest font scale that counts for the width of the input.
 */
const LARGEST_TEXT = 2;

/** A framed text field with its label above. What is typed arrives in plain Latin letters. */
export function RetailTextInput({
  variant = 'text',
  label,
  LeftComponent,
  errorLabel,
  helperLabel,
  helperLabelTextStyle,
  formatter,
  onChangeText,
  ...props
}: Props) {
  const { t } = useTranslation();
  const { colors, theme } = useTheme();
  const [isFocused, setFocused] = useState(false);
  const isArea = variant === 'textarea';
  // With `||` an empty error falls through to the help, where `??` would keep it and show nothing.
  const message = errorLabel || helperLabel;
  const { fontSize } = theme.textVariants.label14;
  // The input asks for a width of 8 times its font size. At size 14 that is 112, and at a font
  // scale of 1.5 it is 168; a scale of 3 counts as 2 and gives 224. If this does not fit beside
  // `LeftComponent`, the row wraps.
  const { fontScale } = useWindowDimensions();

  return (
    <Box gap="xxs">
      {label ? (
        <Text variant="label12" fontFamily="Inter-SemiBold">
          {label}
        </Text>
      ) : null}
      <Box
        flexDirection="row"
        // Large text takes a line of its own.
        flexWrap="wrap"
        alignItems="center"
        columnGap="xs"
        minHeight={44}
        px="s"
        borderWidth={1}
        borderRadius="s"
        bg="canvasPrimary"
        borderColor={errorLabel ? 'dangerPrimary' : isFocused ? 'productPrimary' : 'canvasOutline'}
      >
        {LeftComponent}
        <BareInput
          accessibilityLabel={label || props.placeholder}
          autoCapitalize="none"
          {...props}
          multiline={isArea}
          onChangeText={(text) => {
            // Letters are rewritten first, so a formatter sees only the result. An empty result
            // skips the formatter, and the clear button reports its empty text without coming
            // through here.
            const plain = transliterate(text);
            onChangeText?.(plain && formatter ? formatter(plain) : plain);
          }}
          onFocusChange={setFocused}
          style={[
            styles.input,
            { fontSize, flexBasis: 8 * fontSize * Math.min(fontScale, LARGEST_TEXT) },
            isArea && styles.area,
          ]}
        />
        {variant === 'clear' && props.value && props.editable !== false ? (
          <TouchableOpacity
            hitSlop={12}
            accessibilityLabel={t('field.clear.label')}
            onPress={() => onChangeText?.('')}
            testID="btn-clear"
          >
            <Cross width={20} height={20} color={colors.inkTertiary} />
          </TouchableOpacity>
        ) : null}
      </Box>
      {message ? (
        <Text
          variant="label12"
          color={errorLabel ? 'inkDanger' : 'inkPrimary'}
          role={errorLabel ? 'alert' : undefined}
          {...helperLabelTextStyle}
        >
          {message}
        </Text>
      ) : null}
    </Box>
  );
}

/**
 * The basis set at render is only a start: the input grows into what is left of the row and may
 * shrink below it.
 */
const styles = StyleSheet.create({
  input: {
    flexGrow: 1,
    flexShrink: 1,
    paddingVertical: 10,
    paddingHorizontal: 0,
  },
  area: { minHeight: 82, textAlignVertical: 'top' },
});
