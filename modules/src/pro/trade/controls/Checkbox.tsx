/*
 * Draws the checkbox of trading forms in two parts: a mark that only shows a state, and a
 * pressable row that puts a label and an optional decoration beside it. Neither keeps the state
 * itself: a press reports the opposite value, and the mark changes once the parent passes that
 * value back.
 */
import { Check } from 'packages/icons';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import type { ReactNode } from 'react';
import { memo } from 'react';

type CheckmarkProps = BoxProps & { checked: boolean; bg?: ColorToken; borderColor?: ColorToken };

/**
 * The fill colour counts only while checked, the border colour in both states. Other box props
 * come last, so a caller can replace the size or the shape as well.
 */
export const Checkmark = ({ checked, bg = 'inkPrimary', borderColor = 'inkPrimary', ...props }: CheckmarkProps) => {
  const { colors } = useTheme();
  return (
    <Box
      width={16}
      height={16}
      alignItems="center"
      justifyContent="center"
      borderRadius="xxs"
      borderWidth={1}
      bg={checked ? bg : 'canvasPrimary'}
      borderColor={borderColor}
      {...props}
    >
      {checked && <Check width={12} height={12} color={colors.canvasPrimary} />}
    </Box>
  );
};

type Props = {
  value: boolean;
  onChange: (value: boolean) => void;
  /**
   * Also what a screen reader calls the checkbox, so without it the row has no name of its own.
   */
  label?: string;
  /** Stands behind the label, within the same press. */
  RightDecorator?: ReactNode;
  disabled?: boolean;
  testID?: string;
};

/** The small checkbox of trading forms. */
export const Checkbox = memo(function Checkbox({
  value,
  onChange,
  label,
  RightDecorator,
  disabled = false,
  testID,
}: Props) {
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xxs"
      minHeight={36}
      opacity={disabled ? 0.4 : 1}
      hitSlop={4}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: value, disabled }}
      accessibilityLabel={label}
      disabled={disabled}
      onPress={() => onChange(!value)}
      testID={testID}
    >
      <Checkmark checked={value} borderColor={value ? 'inkPrimary' : 'inkTertiary'} />
      {label && (
        <Text variant="label12" fontFamily="Inter-SemiBold" flexShrink={1}>
          {label}
        </Text>
      )}
      {RightDecorator}
    </TouchableOpacity>
  );
});
