import {
  useFocusEffect,
  useNavigation,
  useNavigationState,
  usePreventRemove,
  useRoute,
} from '@react-navigation/native';
import { hasBrowserHistory, stayOnBack } from 'packages/platform/browserHistory';
import { useCallback } from 'react';
import { NavigationService } from './checkedNavigationService';
import { navigationService } from './navigationService';

/** A browser's back button puts the screens of before in the place of the open one, even those that are done with. */
function useBrowserBack(isCaught: boolean, instead: () => void): void {
  const navigation = useNavigation();
  usePreventRemove(hasBrowserHistory && isCaught, ({ data: { action } }) => {
    const isFromHistory = action.target === NavigationService.getNavigator().getRootState()?.key;
    if (isFromHistory) instead();
    else navigation.dispatch(action);
  });
}

/**
 * Keeps the customer on a page that stands for the whole app: only the app itself leads on. A page that a link has
 * opened above others holds nobody.
 */
export function useHoldCustomer(isHeld: boolean): void {
  const { key } = useRoute();
  const isFirst = useNavigationState(({ routes }) => routes[0]?.key === key);
  useBrowserBack(isHeld && isFirst, () => {});
}

/** For the end of a task: its steps are not taken twice, so back leads home. */
export function useBackLeadsHome(isEnd = true): void {
  useBrowserBack(isEnd, goHome);
  // Whoever came by a link to the form has no page of the app before the result.
  useFocusEffect(useCallback(() => (isEnd ? stayOnBack(goHome) : undefined), [isEnd]));
}

/**
 * For the home of an area that can lie above another one: back leads there, also where the browser has taken both for one
 * step and has none left.
 */
export function useBackLeadsBelow(): void {
  const navigation = useNavigation();
  useFocusEffect(useCallback(() => (navigation.canGoBack() ? stayOnBack(navigation.goBack) : undefined), [navigation]));
}

const goHome = () => void navigationService.leaveTask();
