import type { KeyboardEvent } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type * as onPhones from './spaceBar';

/** Browsers press buttons with the space bar, but not what only has the role of a box or a choice. */
export const spaceBar: typeof onPhones.spaceBar = (role, press) =>
  press && ['checkbox', 'radio', 'switch'].includes(role)
    ? {
        onKeyDown: (event: KeyboardEvent) => {
          if (event.key !== ' ' || event.target !== event.currentTarget) return;
          // The page would scroll.
          event.preventDefault();
          if (!event.repeat) press(event as unknown as GestureResponderEvent);
        },
      }
    : undefined;
