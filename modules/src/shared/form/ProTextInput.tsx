/*
 * Lays out a label, a framed row with the input between two optional decorators, and one line
 * below for the error or the help. The caller keeps the text; the component itself only remembers
 * whether the field is focused, which colours the frame. Typed text passes through `formatter`
 * before `onChangeText` hears of it, but an emptied field is reported as it is, so a formatter
 * cannot put something back into it.
 */
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';
import type { SpacingToken } from 'packages/tessel-ui/theme/theme';
import { type ComponentRef, memo, type ReactNode, type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

/**
 * `style` is left out here and declared anew below, as it has to be told apart from
 * `containerStyle`.
 */
type Props = Omit<TextInputProps, 'style'> & {
  /**
   * Also names the input for screen readers; the placeholder does so where it is empty.
   */
  label?: string;
  /** Rewrites what is typed before anybody hears of it. */
  formatter?: (text: string) => string;
  /**
   * An empty text counts as no error.
   */
  error?: string;
  /** Without the message, an error only shows at the frame. */
  isShowErrorMessage?: boolean;
  /**
   * Gives way to an error, even to one whose message is hidden.
   */
  helperText?: string;
  /**
   * Elements made anew at each render of the parent defeat the `memo` below, which compares props
   * by identity.
   */
  LeftDecorator?: ReactNode;
  RightDecorator?: ReactNode;
  /**
   * Blocks touches on the whole field and overrides `editable`, which otherwise passes through
   * unchanged, also when left out.
   */
  disabled?: boolean;
  /** Shows the text as if it were the placeholder. */
  forcePlaceholder?: boolean;
  mb?: SpacingToken;
  /** The style of the frame; `style` is that of the text. */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied last, so a colour given here also replaces the grey of a disabled field.
   */
  style?: StyleProp<TextStyle>;
  ref?: Ref<ComponentRef<typeof TextInput>>;
};

/** The compact text field of the Pro and futures areas. */
export const ProTextInput = memo(function ProTextInput({
  label = '',
  placeholder = '',
  formatter,
  onChangeText,
  error = '',
  isShowErrorMessage = true,
  helperText = '',
  LeftDecorator,
  RightDecorator,
  disabled = false,
  forcePlaceholder = false,
  secureTextEntry = false,
  mb = 'xs',
  containerStyle,
  style,
  ...props
}: Props) {
  const { colors } = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  // An error changes the colour only during focus; an unfocused frame has the outline colour
  // either way.
  const frame = isFocused ? (error ? colors.canvasDanger : colors.canvasProduct) : colors.canvasOutline;

  return (
    <Box flex={1} minHeight={40} mt="xs" mb={mb} pointerEvents={disabled ? 'none' : 'auto'}>
      {label ? (
        <Text variant="label10" color="inkTertiary" mb="xxxs">
          {label}
        </Text>
      ) : null}
      <Box
        flexDirection="row"
        alignItems="center"
        borderWidth={0.5}
        borderRadius="xxs"
        px="xs"
        bg={disabled ? 'canvasSecondary' : 'canvasPrimary'}
        style={[{ borderColor: frame }, containerStyle]}
      >
        {LeftDecorator}
        <BareInput
          accessibilityLabel={label || placeholder}
          autoCapitalize="none"
          {...props}
          placeholder={placeholder}
          secureTextEntry={secureTextEntry}
          contextMenuHidden={secureTextEntry}
          editable={!disabled && props.editable}
          onChangeText={(text) => onChangeText?.(text && formatter ? formatter(text) : text)}
          onFocusChange={setIsFocused}
          style={[styles.text, (disabled || forcePlaceholder) && { color: colors.inkTertiary }, style]}
        />
        {RightDecorator}
      </Box>
      {error && isShowErrorMessage ? (
        <Text variant="label10" color="inkDanger" mt="xxxs" role="alert">
          {error}
        </Text>
      ) : null}
      {helperText && !error ? (
        <Text variant="label10" color="inkTertiary" mt="xxxs">
          {helperText}
        </Text>
      ) : null}
    </Box>
  );
});

const styles = StyleSheet.create({
  text: { flex: 1, height: 40, fontFamily: 'Inter-SemiBold' },
});
