import { useNavigation } from '@react-navigation/native';
import { navigationService } from 'packages/navigation';
import { useCallback } from 'react';

/** Back to the screen below, or home when there is none. */
export function useGoBackOrHome() {
  const navigation = useNavigation();
  return useCallback(() => {
    if (navigation.canGoBack()) navigation.goBack();
    else void navigationService.resetToFeatureStack();
  }, [navigation]);
}
