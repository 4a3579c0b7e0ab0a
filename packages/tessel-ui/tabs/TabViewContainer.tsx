import { StyleSheet, View } from 'react-native';
import { TabView } from 'react-native-tab-view';
import type { TabViewContainerProps } from './types';
import { useTabBar } from './useTabBar';

/** In a browser the keyboard would walk into the tabs beside the open one, and the page would slide away with it. */
const outOfReach: object = { inert: true };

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
  renderScene,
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
      renderScene={(scene) => (
        <View style={styles.scene} {...(scene.route.key !== routes[currentIndex]?.key && outOfReach)}>
          {renderScene(scene)}
        </View>
      )}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ scene: { flex: 1 } });
