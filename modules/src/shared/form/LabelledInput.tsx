import { Box, Text, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import { TextInput, type TextInputProps } from './TextInput';

type Props = TextInputProps & { label: string };

/** A bordered field under its name, for pages that a customer has to fill in without a doubt. */
export function LabelledInput({ label, containerStyle, style, ...props }: Props) {
  const { colors } = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const border = props.error ? 'alertDanger' : isFocused ? 'productPrimary' : 'canvasOutline';
  return (
    // The input tells of a focus also when a password manager fills it; the frame follows the true one.
    <Box onFocus={() => setIsFocused(true)} onBlur={() => setIsFocused(false)}>
      <Text variant="label12" fontFamily="Inter-SemiBold" mb="xxxs" aria-hidden>
        {label}
      </Text>
      <TextInput
        accessibilityLabel={label}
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
