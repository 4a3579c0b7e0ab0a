/*
 * Builds on `SettingsListRow` to make one pressable row with a title, an optional description and
 * a switch. It keeps no state: a press calls `onPress` without a value, and the switch moves when
 * the owner passes another `isOn`.
 */
import { Switch } from 'modules/shared/controls/Switch';
import { SettingsListRow } from 'modules/shared/header/SettingsListRow';
import { Box, Text } from 'packages/tessel-ui';

type Props = {
  title: string;
  description?: string;
  isOn: boolean;
  disabled?: boolean;
  onPress: () => void;
  testID: string;
};

/** A setting that is on or off. The row is the control; the switch on it shows the state. */
export function SwitchRow({ title, description, isOn, disabled, onPress, testID }: Props) {
  // The inner switch takes no touches and is hidden from screen readers, so the row is met as one
  // switch, with its title as the label and `isOn` as its state.
  return (
    <SettingsListRow
      renderArrow={false}
      disabled={disabled}
      onPress={onPress}
      accessibilityRole="switch"
      accessibilityLabel={title}
      accessibilityState={{ checked: isOn, disabled }}
      testID={testID}
    >
      <Box flexDirection="row" alignItems="center" gap="s">
        <Box flex={1}>
          <Text variant="label14">{title}</Text>
          {description ? (
            <Text variant="label12" color="inkTertiary">
              {description}
            </Text>
          ) : null}
        </Box>
        <Box pointerEvents="none" aria-hidden importantForAccessibility="no-hide-descendants">
          <Switch value={isOn} />
        </Box>
      </Box>
    </SettingsListRow>
  );
}
