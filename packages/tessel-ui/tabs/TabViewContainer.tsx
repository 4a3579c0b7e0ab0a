import { useTranslation } from 'packages/i18n';
import { type ComponentProps, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { TabBar, TabView } from 'react-native-tab-view';
import { useTheme } from '../theme/ThemeContext';
import { renderLabel } from './renderLabel';
import type { TabRoute, TabViewContainerProps } from './types';
import { useTabBarIndicatorStyle } from './useTabBarIndicatorStyle';

/** Tabs over scenes that can be swiped. The caller owns the shown tab. */
export function TabViewContainer({
  routes,
  currentIndex,
  activeTextColor = 'inkPrimary',
  inactiveTextColor = 'inkTertiary',
  indicatorColor = 'productPrimary',
  backgroundBarColor = 'canvasPrimary',
  scrollEnabled = false,
  animationEnabled = false,
  renderCustomTabBar,
  ...props
}: TabViewContainerProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const indicatorStyle = useTabBarIndicatorStyle({ color: indicatorColor, tabs: routes.length, scrollEnabled });

  const renderTabBar = useCallback(
    (bar: ComponentProps<typeof TabBar<TabRoute>>) => (
      <TabBar
        {...bar}
        activeColor={colors[activeTextColor]}
        inactiveColor={colors[inactiveTextColor]}
        indicatorStyle={indicatorStyle}
        scrollEnabled={scrollEnabled}
        style={[styles.bar, { backgroundColor: colors[backgroundBarColor], borderBottomColor: colors.borderSecondary }]}
        tabStyle={scrollEnabled && styles.ownWidth}
      />
    ),
    [colors, activeTextColor, inactiveTextColor, backgroundBarColor, scrollEnabled, indicatorStyle],
  );

  const options = Object.fromEntries(
    routes.map(({ key, title, badge }) => [key, { labelText: t(title), badge: badge && (() => badge) }]),
  );

  return (
    <TabView
      navigationState={{ index: currentIndex, routes }}
      animationEnabled={animationEnabled}
      options={options}
      commonOptions={{
        label: ({ focused, labelText, route }) =>
          renderLabel({ activeTextColor, inactiveTextColor, focused, labelText, title: t(route.title) }),
      }}
      renderTabBar={renderCustomTabBar ?? renderTabBar}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, boxShadow: 'none', elevation: 0 },
  ownWidth: { width: 'auto' },
});
