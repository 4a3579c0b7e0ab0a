import { useNavigation, useNavigationState, usePreventRemove, useRoute } from '@react-navigation/native';
import { hasBrowserHistory } from 'packages/platform/browserHistory';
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
export const useBackLeadsHome = (isEnd = true): void =>
  useBrowserBack(isEnd, () => void navigationService.resetToFeatureStack());
