import { afterPaint } from 'packages/platform/afterPaint';
import { useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { ShowDraft } from './AmountFieldV2';
import { deleteLast, hasRoom, pressKey } from './entry';
import { toShown } from './entryForm';

const ignore = () => {};

/** On a shorter phone the last row of large keys would lie below the fold. */
const ROOM_FOR_LARGE_KEYS = 740;

/**
 * The keypad below an amount in entry form, and the field that shows what it types before the page around it follows. A
 * key that would make the amount too long is refused, and the field shakes.
 */
export function useKeypad(entry: string, decimals: number, enter: (change: (entry: string) => string) => void) {
  const [isTooLong, setIsTooLong] = useState(false);
  const { height } = useWindowDimensions();
  const draft = useRef<ShowDraft>(null);
  const type = (change: (entry: string) => string, wanted = '') => {
    draft.current?.(toShown(change(entry), decimals));
    afterPaint(() => {
      draft.current?.(undefined);
      setIsTooLong(!hasRoom(wanted, decimals));
      enter(change);
    });
  };
  const keys = {
    keyboardType: decimals > 0 ? 'decimal' : 'numeric',
    keyboardSize: height < ROOM_FOR_LARGE_KEYS ? 'normal' : 'large',
    onPress: (key: string) => type((before) => pressKey(before, key, decimals), entry + key),
    onBackpress: () => type((before) => deleteLast(before, decimals)),
  } as const;
  const field = { draft, errorShakeRules: isTooLong, onChange: ignore, autoFocus: false, editable: false };
  return { field, keys };
}
