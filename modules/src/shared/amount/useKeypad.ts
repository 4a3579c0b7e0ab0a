import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { deleteLast, hasRoom, pressKey } from './entry';

const ignore = () => {};

/** On a shorter phone the last row of large keys would lie below the fold. */
const ROOM_FOR_LARGE_KEYS = 740;

/**
 * The keypad below an amount in entry form, and the field that shows what it types. A key that would make the amount too
 * long is refused, and the field shakes.
 */
export function useKeypad(entry: string, decimals: number, enter: (change: (entry: string) => string) => void) {
  const [isTooLong, setIsTooLong] = useState(false);
  const { height } = useWindowDimensions();
  const keys = {
    keyboardType: decimals > 0 ? 'decimal' : 'numeric',
    keyboardSize: height < ROOM_FOR_LARGE_KEYS ? 'normal' : 'large',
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
