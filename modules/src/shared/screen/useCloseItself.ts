import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

/** Takes away the calling screen alone, whatever lies above it by now. A second call finds nothing to close. */
export function useCloseItself() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return useCallback(() => {
    const { key: target, routes } = navigation.getState()!;
    if (routes.findIndex(({ key }) => key === source) < 1) return;
    navigation.dispatch({ ...StackActions.pop(), source, target });
  }, [navigation, source]);
}
