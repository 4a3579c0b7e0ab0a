import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationService } from 'packages/navigation';
import { useEffect } from 'react';

type State = NavigationState | PartialState<NavigationState> | undefined;

/** Cameras, codes and PINs: the open pages that answer to whoever has opened them. */
const answering = (state: State): string[] =>
  (state?.routes ?? []).flatMap(({ key = '', params, state: inner }) => [
    ...(Object.values(params ?? {}).some((value) => typeof value === 'function') ? [key] : []),
    ...answering(inner),
  ]);

/**
 * The browser's buttons bring back what was closed. A page that has given its answer must not give another one: what it
 * was opened for would be done twice.
 */
export function useAnsweredPages() {
  useEffect(() => {
    const closing = new AbortController();
    void navigationService.getNavigator().then((navigator) => {
      if (closing.signal.aborted) return;
      const closed = new Set<string>();
      let open: string[] = [];
      const look = () => {
        const now = answering(navigator.getRootState());
        for (const key of open) if (!now.includes(key)) closed.add(key);
        open = now;
        if (!closed.has(navigator.getCurrentRoute()?.key ?? '')) return;
        if (navigator.canGoBack()) void navigationService.back();
        else void navigationService.resetToFeatureStack();
      };
      look();
      closing.signal.addEventListener('abort', navigator.addListener('state', look));
    });
    return () => closing.abort();
  }, []);
}
