import type { AccessibilityRole, PressableProps } from 'react-native';

/** On phones a keyboard's keys reach every control by themselves. */
export const spaceBar = (_role: AccessibilityRole, _press: PressableProps['onPress']): object | undefined => undefined;
