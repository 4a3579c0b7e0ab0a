import { Box, Text, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import { TextInput, type TextInputProps } from './TextInput';

/** Stands above a field, which carries the same name for screen readers. */
export const FieldLabel = ({ children }: { children: string }) => (
  <Text variant="label12" fontFamily="Inter-SemiBold" mb="xxxs" aria-hidden>
    {children}
  </Text>
);

/** A bordered field whose name stands elsewhere. */
export function FramedInput({ containerStyle, style, ...props }: TextInputProps) {
  const { colors } = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const border = props.error ? 'alertDanger' : isFocused ? 'productPrimary' : 'canvasOutline';
  return (
    // The input tells of a focus also when a password manager fills it; the frame follows the true one.
    <Box onFocus={() => setIsFocused(true)} onBlur={() => setIsFocused(false)}>
      <TextInput
        placeholderTextColor={colors.inkTertiary}
        {...props}
        noLabel
        fullBorder
        containerStyle={[{ borderRadius: 8, borderColor: colors[border] }, containerStyle]}
        style={[{ color: colors.inkPrimary }, style]}
      />
    </Box>
  );
}

/** A bordered field under its name, for pages that a customer has to fill in without a doubt. */
export const LabelledInput = ({ label, ...props }: TextInputProps & { label: string }) => (
  <Box>
    <FieldLabel>{label}</FieldLabel>
    <FramedInput accessibilityLabel={label} {...props} />
  </Box>
);
