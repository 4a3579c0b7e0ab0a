import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Whether another screen lies over this one. Only who `cares` is drawn again when that changes. */
export function useIsCovered(cares: boolean): boolean {
  const navigation = useContext(NavigationContext);
  // What is drawn outside all screens serves all of them.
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
  return useSyncExternalStore(subscribe, () => screen?.isFocused() === false);
}
