/*
 * Gives the form's inputs a common frame: a label row with room for something at its end, the
 * input below, and an error line that screen readers announce as an alert. The help button fits
 * into that label row.
 */
import { HelpOutline } from 'packages/icons';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';

type Props = {
  label: string;
  /** Beside the label. */
  end?: ReactNode;
  children: ReactNode;
};

/** A part of the form below its label. */
export const Field = ({ label, end, children }: Props) => (
  <Box gap="xs">
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" columnGap="s">
      <Text variant="label12" fontFamily="Inter-SemiBold">
        {label}
      </Text>
      {end}
    </Box>
    {children}
  </Box>
);

export const FieldError = ({ children }: { children: ReactNode }) => (
  <Text variant="label12" color="inkDanger" role="alert">
    {children}
  </Text>
);

export function HelpButton({ label, onPress }: { label: string; onPress: () => void }) {
  const { colors } = useTheme();
  // The keyboard is dismissed before the caller's handler runs, so that it doesn't stay up over
  // what the handler opens.
  const open = () => {
    Keyboard.dismiss();
    onPress();
  };
  return (
    <IconButton variant="icon-20" m={-10} hitSlop={12} onPress={open} accessibilityLabel={label}>
      <HelpOutline width={16} height={16} color={colors.inkTertiary} />
    </IconButton>
  );
}
