import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationService } from 'packages/navigation';
import { SnackbarService } from 'packages/tessel-ui';
import { useEffect } from 'react';

type State = NavigationState | PartialState<NavigationState> | undefined;

const holds = (state: State, key: string): boolean =>
  (state?.routes ?? []).some((route) => route.key === key || holds(route.state, key));

/** What was wrong on a page has been put right when the customer goes on to the next one. */
export function useErrorsEndWithPages(): void {
  useEffect(() => {
    const leaving = new AbortController();
    void navigationService.getNavigator().then((navigator) => {
      if (leaving.signal.aborted) return;
      let last = navigator.getCurrentRoute()?.key;
      const look = () => {
        const now = navigator.getCurrentRoute()?.key;
        const isCovered = now !== last && last !== undefined && holds(navigator.getRootState(), last);
        last = now;
        if (isCovered) void SnackbarService.getSnackbar().then((bar) => bar.coverPage());
      };
      leaving.signal.addEventListener('abort', navigator.addListener('state', look));
    });
    return () => leaving.abort();
  }, []);
}
