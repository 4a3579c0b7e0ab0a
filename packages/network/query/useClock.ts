import { useCallback, useSyncExternalStore } from 'react';
import { useIsCovered } from './useIsCovered';

/**
 * Something about the milliseconds until a moment. The clock is read, and no ticks are counted, so that a phone that slept is
 * right when it wakes. Its caller is drawn again when the answer changes; it rests when the moment has come, and while
 * another screen lies above.
 */
export function useClock<Value>(moment: number, read: (msLeft: number) => Value, isActive = true): Value {
  const isCovered = useIsCovered(isActive);
  const isRunning = isActive && !isCovered && moment >= Date.now();
  const subscribe = useCallback(
    (look: () => void) => {
      const timer = isRunning ? setInterval(look, 1000) : undefined;
      return () => clearInterval(timer);
    },
    [isRunning],
  );
  return useSyncExternalStore(subscribe, () => read(moment - Date.now()));
}
