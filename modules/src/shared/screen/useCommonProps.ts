import { type RouteProp, useRoute } from '@react-navigation/native';
import { useTranslation } from 'packages/i18n';
import { navigationService, type RouteName, type RouteParams } from 'packages/navigation';
import { useTheme } from 'packages/tessel-ui';
import { useMemo } from 'react';
import { commonStyles } from './commonStyles';

type AllParams = Pick<RouteParams, keyof RouteParams>;

/** What a screen takes from the app around it. Name its route to have its parameters typed. */
export function useCommonProps<Name extends RouteName = RouteName>() {
  const { colors } = useTheme();
  const { i18n, t } = useTranslation();
  const route = useRoute<RouteProp<AllParams, Name>>();
  return useMemo(() => ({ colors, i18n, navigationService, route, styles: commonStyles, t }), [colors, i18n, route, t]);
}
