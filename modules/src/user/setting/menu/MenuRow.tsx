/*
 * Lays out one pressable line: an optional icon, a label, an optional value at the far end and
 * room for more below. The press and the frame are left to the shared list row; this component
 * only arranges the content and resolves the icon's colour.
 */
import { SettingsListRow } from 'modules/shared/header/SettingsListRow';
import type { IconProps } from 'packages/icons/Icon';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import type { ComponentType, ReactNode } from 'react';

type Props = {
  label: string;
  Icon?: ComponentType<IconProps>;
  /** What is set now. */
  value?: string;
  /** Stands below the label. */
  children?: ReactNode;
  /**
   * A token of the theme, not a colour value, so the row follows a change between light and dark.
   */
  iconColor?: ColorToken;
  textColor?: ColorToken;
  onPress: () => void;
  testID?: string;
  /**
   * Sits on the label alone, while testID marks the whole pressable row.
   */
  textTestID?: string;
};

/** A line of the menu, read like one of a ledger: what it is, and how it stands. */
export function MenuRow({
  label,
  Icon,
  value,
  children,
  iconColor = 'inkPrimary',
  textColor = 'inkPrimary',
  onPress,
  testID,
  textTestID,
}: Props) {
  // The icon is given a finished colour, so its token is looked up here; Text takes the token as
  // it is.
  const { colors } = useTheme();
  return (
    <SettingsListRow onPress={onPress} testID={testID} minHeight={56}>
      <Box flexDirection="row" alignItems="center" gap="s">
        {Icon ? (
          <Box>
            <Icon width={20} height={20} color={colors[iconColor]} />
          </Box>
        ) : null}
        <Box flex={1}>
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" columnGap="s">
            <Text variant="label14" color={textColor} testID={textTestID}>
              {label}
            </Text>
            {value ? (
              <Text variant="label14" color="inkTertiary" mr="xs">
                {value}
              </Text>
            ) : null}
          </Box>
          {children}
        </Box>
      </Box>
    </SettingsListRow>
  );
}
