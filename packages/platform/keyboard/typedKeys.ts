import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Hands over the keys of a computer's keyboard while a keypad of ours is in view; phones have none. */
export const useTypedKeys = (_pad: RefObject<View | null>, _onKey: (key: string) => void): void => {};
