import { useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { useColumnWidth } from 'packages/utils/useColumnWidth';

const INSET = 16;

/** The line under the active tab of a tab bar that spans the window. */
export function useTabBarIndicatorStyle({
  indicatorColor = 'productPrimary',
  numberOfTabs = 2,
}: {
  indicatorColor?: ColorToken;
  numberOfTabs?: number;
} = {}) {
  const { colors } = useTheme();
  const width = useColumnWidth();
  return { backgroundColor: colors[indicatorColor], width: width / numberOfTabs - 2 * INSET, left: INSET };
}
