import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import { useTheme } from '../theme/ThemeContext';
import type { ColorToken } from '../theme/theme';

const AIR = 16;

interface Bar {
  color: ColorToken;
  tabs: number;
  scrollEnabled: boolean;
  barWidth?: number;
}

/** An indicator that leaves some air on both sides of its tab; in a scrolling bar it is as wide as the tab. */
export function useTabBarIndicatorStyle({ color, tabs, scrollEnabled, barWidth }: Bar): ViewStyle {
  const { colors } = useTheme();
  const column = useColumnWidth();
  const width = barWidth ?? column;
  const backgroundColor = colors[color];
  return useMemo(
    () => (scrollEnabled ? { backgroundColor } : { backgroundColor, width: width / tabs - 2 * AIR, marginLeft: AIR }),
    [backgroundColor, width, tabs, scrollEnabled],
  );
}
