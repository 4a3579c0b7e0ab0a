import type { KeyboardEvent } from 'react';
import type { AccessibilityRole, GestureResponderEvent } from 'react-native';
import type * as onPhones from './keyPress';

const keys: Partial<Record<AccessibilityRole, string>> = { link: 'Enter', checkbox: ' ', radio: ' ', switch: ' ' };

/** A browser presses its own buttons and links by key, but not what only has the role of one. */
export const keyPress: typeof onPhones.keyPress = (role, press) => {
  const key = role && keys[role];
  if (!key || !press) return undefined;
  return {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== key || event.target !== event.currentTarget) return;
      // The space bar would scroll the page.
      event.preventDefault();
      if (!event.repeat) press(event as unknown as GestureResponderEvent);
    },
  };
};
