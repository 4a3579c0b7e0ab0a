import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import type { RouteName, RouteParams } from 'packages/navigation';
import { useCallback } from 'react';

/** Puts another page in the place of the calling screen, whatever lies above it by now. */
export function useGiveWay() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return useCallback(
    <Name extends RouteName>(name: Name, params?: RouteParams[Name]) =>
      navigation.dispatch({
        ...StackActions.replace(name, params),
        source,
        target: navigation.getState()?.key,
      }),
    [navigation, source],
  );
}
