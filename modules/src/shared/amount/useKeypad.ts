import { useState } from 'react';
import { deleteLast, hasRoom, pressKey } from './entry';

const ignore = () => {};

/**
 * The keypad below an amount in entry form, and the field that shows what it types. A key that would make the amount too
 * long is refused, and the field shakes.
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
  const field = { errorShakeRules: isTooLong, onChange: ignore, autoFocus: false, editable: false };
  return { field, keys };
}
