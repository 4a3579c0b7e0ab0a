import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

/** What to do after an answer; undefined where the customer has been told already. */
export type Next = (() => unknown) | undefined;

/** Finds out how a send goes on, and goes there: one at a time, and for nobody who has gone elsewhere by then. */
export function useFollow() {
  const navigation = useNavigation();
  const isWorking = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const follow = async (find: () => Promise<Next> | Next) => {
    if (isWorking.current) return;
    isWorking.current = true;
    setBusy(true);
    try {
      const next = await find();
      if (navigation.isFocused()) next?.();
    } catch {
      // The request says itself why it failed; what was chosen stays.
    } finally {
      isWorking.current = false;
      setBusy(false);
    }
  };
  return { isBusy, follow };
}
