import { useNavigation, useNavigationState, usePreventRemove, useRoute } from '@react-navigation/native';
import { NavigationService } from './checkedNavigationService';

/**
 * Keeps the customer on a page that stands for the whole app. A browser's back button would put the screens of before in
 * its place; only the app itself leads on. A page that a link has opened above others holds nobody.
 */
export function useHoldCustomer(isHeld: boolean): void {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isFirst = useNavigationState(({ routes }) => routes[0]?.key === key);
  usePreventRemove(isHeld && isFirst, ({ data: { action } }) => {
    const isFromHistory = action.target === NavigationService.getNavigator().getRootState()?.key;
    if (!isFromHistory) navigation.dispatch(action);
  });
}
