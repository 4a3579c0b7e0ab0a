import { useState } from 'react';
import { deleteLast, hasRoom, pressKey } from './entry';

/**
 * The keypad below an amount in entry form. A key that would make it too long is refused: `isTooLong` is true until the
 * next one, for the field to shake.
 */
export function useKeypad(entry: string, decimals: number, enter: (change: (entry: string) => string) => void) {
  const [isTooLong, setIsTooLong] = useState(false);
  const keys = {
    keyboardType: decimals > 0 ? 'decimal' : 'numeric',
    keyboardSize: 'large',
    onPress: (key: string) => {
      setIsTooLong(!hasRoom(entry + key, decimals));
      enter((before) => pressKey(before, key, decimals));
    },
    onBackpress: () => {
      setIsTooLong(false);
      enter((before) => deleteLast(before, decimals));
    },
  } as const;
  return { isTooLong, keys };
}
