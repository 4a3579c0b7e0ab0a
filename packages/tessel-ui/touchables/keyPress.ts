import type { AccessibilityRole, PressableProps } from 'react-native';

/** On phones the keys of a keyboard reach every control by themselves. */
export const keyPress = (_role: AccessibilityRole | undefined, _press: PressableProps['onPress']): object | undefined =>
  undefined;
