/*
 * Watches the navigation state and has the snackbar give way when another page is opened. It
 * compares the current page and the whole tree with those of the last change, since a change of
 * page alone does not tell forward from back.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationService } from 'packages/navigation';
import { SnackbarService } from 'packages/tessel-ui';
import { useEffect } from 'react';

type State = NavigationState | PartialState<NavigationState> | undefined;

/**
 * Searches nested navigators too; a missing state holds nothing.
 */
const holds = (state: State, key: string): boolean =>
  (state?.routes ?? []).some((route) => route.key === key || holds(route.state, key));

/** What was wrong on a page has been put right when the customer goes on to the next one. On the way back it stays. */
export function useErrorsEndWithPages(): void {
  useEffect(() => {
    // The navigator comes by promise and may arrive after the unmount; the signal then keeps the
    // listener from being added.
    const leaving = new AbortController();
    void navigationService.getNavigator().then((navigator) => {
      if (leaving.signal.aborted) return;
      const pages = () => ({ key: navigator.getCurrentRoute()?.key, state: navigator.getRootState() });
      let last = pages();
      const look = () => {
        const now = pages();
        // Back means that the old page is gone and the new one was there before. From [A, B] to
        // [A] is back; from [A] to [A, B], or from [A] to [B], is next.
        const isBack = last.key && now.key && !holds(now.state, last.key) && holds(last.state, now.key);
        const isNext = now.key !== last.key && last.key !== undefined && !isBack;
        last = now;
        if (isNext) void SnackbarService.getSnackbar().then((bar) => bar.coverPage());
      };
      // addListener returns its own unsubscribe function, which the abort then calls.
      leaving.signal.addEventListener('abort', navigator.addListener('state', look));
    });
    return () => leaving.abort();
  }, []);
}
