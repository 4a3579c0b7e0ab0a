import { startTransition, useEffect, useEffectEvent, useState } from 'react';

/**
 * As `useSyncExternalStore`, for what moves all the time: a change is drawn in the time that the frames leave, so that it
 * never holds up a finger, and what nobody sees stands still.
 */
export function useCalmStore<Value>(
  subscribe: (onChange: () => void) => () => void,
  getSnapshot: () => Value,
  isInView = true,
): Value {
  const [value, setValue] = useState(getSnapshot);
  const follow = useEffectEvent(() => {
    const now = getSnapshot();
    startTransition(() => setValue(() => now));
  });
  useEffect(() => {
    if (!isInView) return;
    follow();
    return subscribe(follow);
  }, [subscribe, isInView]);
  return value;
}
