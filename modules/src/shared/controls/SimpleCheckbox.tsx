/*
 * Joins a `Checkmark`, a label and an error into one pressable checkbox. A press hands the
 * opposite of `value` to `onChange`, and the tick changes only when the caller passes the new
 * value back.
 */
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { useClearOfMessages } from 'packages/tessel-ui/snackbar/controlsInView';
import type { TouchableOpacityProps } from 'packages/tessel-ui/touchables/TouchableOpacity';
import { type ReactNode, useRef } from 'react';
import { Checkmark } from './Checkmark';

type Props = TouchableOpacityProps & {
  value: boolean;
  onChange?: (value: boolean) => void;
  label?: ReactNode;
  error?: string;
};

/** The caller keeps the value. Its own `onPress` takes the place of the change. */
export function SimpleCheckbox({ value, onChange, label, error, disabled, ...props }: Props) {
  // Holds the row with the mark and the label, without the error below it.
  const row = useRef(null);
  useClearOfMessages(row);
  // The caller's props are spread after the defaults and replace them whole: an
  // `accessibilityState` from outside drops `checked` unless it brings its own. `disabled` is
  // taken out beforehand and set last.
  return (
    <TouchableOpacity
      hitSlop={8}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: value, disabled }}
      onPress={() => onChange?.(!value)}
      {...props}
      disabled={disabled}
    >
      <Box
        ref={row}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        width="100%"
        pointerEvents={disabled ? 'none' : 'auto'}
      >
        <Checkmark checked={value} />
        <Box flex={1} my="xs" pl="s">
          {label ? <Text variant="label14">{label}</Text> : null}
        </Box>
      </Box>
      {error ? (
        <Text color="alertDanger" variant="label12" mb="xs" role="alert">
          {error}
        </Text>
      ) : null}
      {disabled && <Box position="absolute" top={0} right={0} bottom={0} left={0} bg="inkSecondary" opacity={0.075} />}
    </TouchableOpacity>
  );
}
