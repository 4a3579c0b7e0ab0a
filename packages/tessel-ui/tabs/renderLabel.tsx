import { Text } from '../Text';
import type { ColorToken } from '../theme/theme';

interface TabLabel {
  focused: boolean;
  title?: string;
  labelText?: string;
  activeTextColor?: ColorToken;
  inactiveTextColor?: ColorToken;
}

/** The label of one tab, also for screens with a tab view of their own. */
export const renderLabel = ({
  focused,
  title,
  labelText = title,
  activeTextColor = 'inkPrimary',
  inactiveTextColor = 'inkTertiary',
}: TabLabel) => (
  <Text
    variant="label14"
    fontFamily="Inter-SemiBold"
    numberOfLines={1}
    color={focused ? activeTextColor : inactiveTextColor}
  >
    {labelText}
  </Text>
);
