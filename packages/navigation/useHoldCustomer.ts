import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { NavigationService } from './checkedNavigationService';

/**
 * Keeps the customer on a page that stands for the whole app. A browser's back button would put the screens of before in
 * its place; only the app itself leads on.
 */
export function useHoldCustomer(isHeld: boolean): void {
  const navigation = useNavigation();
  usePreventRemove(isHeld, ({ data: { action } }) => {
    const isFromHistory = action.target === NavigationService.getNavigator().getRootState()?.key;
    if (!isFromHistory) navigation.dispatch(action);
  });
}
