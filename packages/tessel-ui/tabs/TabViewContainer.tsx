import { TabView } from 'react-native-tab-view';
import type { TabViewContainerProps } from './types';
import { useTabBar } from './useTabBar';

/** Tabs over scenes that can be swiped. The caller owns the shown tab. */
export function TabViewContainer({
  routes,
  currentIndex,
  activeTextColor,
  inactiveTextColor,
  indicatorColor,
  backgroundBarColor,
  scrollEnabled,
  barWidth,
  animationEnabled = false,
  renderCustomTabBar,
  ...props
}: TabViewContainerProps) {
  const look = { activeTextColor, inactiveTextColor, indicatorColor, backgroundBarColor, scrollEnabled, barWidth };
  const { options, renderTabBar } = useTabBar({ routes, ...look });
  return (
    <TabView
      navigationState={{ index: currentIndex, routes }}
      animationEnabled={animationEnabled}
      options={options}
      renderTabBar={renderCustomTabBar ?? renderTabBar}
      {...props}
    />
  );
}
