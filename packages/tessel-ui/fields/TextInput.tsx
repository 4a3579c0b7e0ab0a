/*
 * A form field that comes in several variants: plain, with a clear button, with a text button, or
 * as a dropdown that only looks like a field. Focus is kept here and joined with the caller's
 * state and switches in computeInputState; the outcome picks the colours, whether typing is
 * allowed and whether the error shows. The same BareInput is drawn in all variants. In a dropdown
 * it merely displays the value, and the touchable row around it takes the press, the test id and
 * the accessible name.
 */
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { Cross } from 'packages/icons/Cross';
import { type ComponentRef, type ReactNode, type Ref, useState } from 'react';
import {
  type TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  StyleSheet,
} from 'react-native';
import { Box, type BoxProps } from '../Box';
import { Text } from '../Text';
import { useTheme } from '../theme/ThemeContext';
import { TouchableHighlight } from '../touchables/TouchableHighlight';
import { TouchableOpacity } from '../touchables/TouchableOpacity';
import { BareInput } from './BareInput';
import { computeInputState, createTextInputStyles, type InputVariant } from './inputState';

/**
 * The ref is declared anew for the native field. It is not picked out below, so it travels with
 * the remaining props to BareInput.
 */
type TextInputProps = Omit<NativeTextInputProps, 'ref'> & {
  title?: string;
  state?: 'default' | 'error';
  errorMessage?: string;
  message?: string;
  disabled?: boolean;
  variant?: InputVariant;
  LeftIcon?: ReactNode;
  /**
   * Called by the clear button, which is drawn only for the 'clear' variant with a value that is
   * not empty. The field does not empty itself; the owner has to change value.
   */
  onClearPress?: () => void;
  onButtonPress?: () => void;
  onDropdownPress?: () => void;
  containerProps?: BoxProps;
  ref?: Ref<ComponentRef<typeof NativeTextInput>>;
};

/** Above and below the text. */
const AIR = 10;

const invalid: object = { 'aria-invalid': true };
/**
 * Keeps focus and presses in a browser away from the field inside a dropdown, so that the row is
 * the one thing to reach.
 */
const outOfReach: object = { inert: true };

/** A field of a form, with its title above and a message or an error below. */
export function TextInput({
  title = '',
  state = 'default',
  errorMessage = '',
  message = '',
  disabled = false,
  editable = true,
  variant = 'default',
  LeftIcon,
  onClearPress,
  onButtonPress,
  onDropdownPress,
  containerProps,
  testID = '',
  style,
  ...props
}: TextInputProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Set by BareInput on focus and blur. A dropdown passes no listener, so its look never turns
  // active.
  const [isFocused, setFocused] = useState(false);
  // Differs from state while the field is focused or switched off: an error reported during typing
  // gives 'active' here. The error text asks for this value, the message asks for the caller's
  // state, so in that moment neither is shown.
  const effective = computeInputState({ disabled, editable, isFocused, state });
  const styles = createTextInputStyles({ colors, multiline: props.multiline, state: effective, variant });
  const isDropdown = variant === 'dropdown';
  // Test ids of the parts: with the test id "name", part('clear') is "name-clear". Without one the
  // parts get none, rather than a bare "-clear".
  const part = (suffix: string) => (testID ? `${testID}-${suffix}` : undefined);

  // Shared by the pressable row and the plain box, so a dropdown has the same frame as the other
  // fields.
  const row = {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 's',
    borderWidth: 1,
    px: 's',
    py: AIR,
  } as const;

  const icon = LeftIcon ? (
    <Box width={24} height={24} mr="xs" alignItems="center" justifyContent="center">
      {LeftIcon}
    </Box>
  ) : null;

  // Order matters here: a caller's test id or label in the props may replace the ones before them,
  // but not the switches after them. The height of one line is 22 + 2 * 10 = 42, and margins of
  // -10 above and below bring the room it takes back to 22. A multiline field has 58 + 20 = 78.
  const field = (
    <BareInput
      {...(!isDropdown && {
        testID: testID || undefined,
        accessibilityLabel: title || props.placeholder || undefined,
      })}
      {...props}
      allowFontScaling={false}
      editable={effective !== 'disabled' && !isDropdown}
      tabIndex={isDropdown ? -1 : undefined}
      {...(effective === 'error' && invalid)}
      onFocusChange={isDropdown ? undefined : setFocused}
      style={[plain.input, styles.input, { height: Number(styles.input.height) + 2 * AIR }, style]}
    />
  );

  return (
    <Box>
      {title ? (
        <Text fontFamily="Inter-SemiBold" variant="label12" mb="xxxs" testID={part('title')}>
          {title}
        </Text>
      ) : null}
      {isDropdown ? (
        <TouchableHighlight
          {...row}
          style={styles.container}
          containerProps={containerProps}
          disabled={effective === 'disabled'}
          onPress={onDropdownPress}
          testID={testID}
          accessibilityLabel={[title, props.value || props.placeholder].filter(Boolean).join(', ') || undefined}
        >
          {icon}
          <Box flex={1} flexDirection="row" pointerEvents="none" aria-hidden {...outOfReach}>
            {field}
          </Box>
          <ChevronDown color={colors.inkTertiary} />
        </TouchableHighlight>
      ) : (
        <Box {...row} {...containerProps} style={[styles.container, containerProps?.style]}>
          {icon}
          {field}
          {variant === 'clear' && props.value ? (
            <TouchableOpacity
              justifyContent="center"
              hitSlop={10}
              disabled={effective === 'disabled'}
              onPress={onClearPress}
              accessibilityLabel={t('field.clear.label')}
              testID={part('clear')}
            >
              <Cross color={colors.inkTertiary} crossColor={colors.canvasSecondary} />
            </TouchableOpacity>
          ) : null}
          {variant === 'button' && (
            <TouchableOpacity hitSlop={12} onPress={onButtonPress} testID={part('btn')}>
              <Text color="productPrimary" fontFamily="Inter-SemiBold" variant="label14">
                Button
              </Text>
            </TouchableOpacity>
          )}
        </Box>
      )}
      {effective === 'error' && errorMessage ? (
        <Text color="dangerPrimary" variant="label12" mt="xxxs" role="alert" testID={part('error-msg')}>
          {errorMessage}
        </Text>
      ) : null}
      {state !== 'error' && message ? (
        <Text variant="label12" mt="xxxs" testID={part('msg')}>
          {message}
        </Text>
      ) : null}
    </Box>
  );
}
TextInput.displayName = 'TextInput';

const plain = StyleSheet.create({
  input: {
    // It reaches over the air of its row: a tap there is meant for the field.
    paddingVertical: AIR,
    marginVertical: -AIR,
    fontVariant: ['tabular-nums'],
  },
});
