import { NavigationContext } from '@react-navigation/native';
import { startTransition, useCallback, useContext, useEffect, useRef, useState, useSyncExternalStore } from 'react';

function useScreen(cares: boolean) {
  const navigation = useContext(NavigationContext);
  // A query outside all screens serves all of them, so no screen can cover it.
  const screen = cares ? navigation : undefined;
  const subscribe = useCallback(
    (tell: () => void) => {
      const ends = [screen?.addListener('focus', tell), screen?.addListener('blur', tell)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [screen],
  );
  return { subscribe, isCovered: useCallback(() => screen?.isFocused() === false, [screen]) };
}

/** Whether another screen lies over this one. Only who `cares` is drawn again when that changes. */
export function useIsCovered(cares: boolean): boolean {
  const { subscribe, isCovered } = useScreen(cares);
  return useSyncExternalStore(subscribe, isCovered);
}

/** The same for what many on a page ask: they are told once the page has changed, and never hold the change up. */
export function useIsCoveredByNow(cares: boolean): boolean {
  const { subscribe, isCovered } = useScreen(cares);
  const [answer, setAnswer] = useState(isCovered);
  const told = useRef(answer);
  useEffect(() => {
    const follow = () => {
      const now = isCovered();
      // React would draw the component once more, even for an answer that hasn't changed.
      if (now === told.current) return;
      told.current = now;
      startTransition(() => setAnswer(now));
    };
    follow();
    return subscribe(follow);
  }, [subscribe, isCovered]);
  return answer;
}
