import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useMemo } from 'react';
import { Animated } from 'react-native';
import type { TabBarLook, TabRoute } from './types';
import { useTabBar } from './useTabBar';

type Props = TabBarLook & {
  routes: TabRoute[];
  currentIndex: number;
  onIndexChange: (index: number) => void;
  /** Also for a press on the tab that is open already. */
  onTabPress?: (key: string) => void;
};

/** The bar of tabs alone, for whoever draws what they open in a place of its own. */
export function TabStrip({ routes, currentIndex, onIndexChange, onTabPress, ...look }: Props) {
  const width = useColumnWidth();
  const { options, renderTabBar } = useTabBar({ routes, ...look });
  const position = useMemo(() => new Animated.Value(currentIndex), [currentIndex]);
  return renderTabBar({
    navigationState: { index: currentIndex, routes },
    options,
    position,
    // Until it is measured; without a width its labels would lie upon each other for a moment.
    layout: { width, height: 0 },
    jumpTo: (key) => onIndexChange(routes.findIndex((route) => route.key === key)),
    onTabPress: ({ route }) => onTabPress?.(route.key),
  });
}
