import { useTranslation } from 'packages/i18n';
import { type ComponentProps, useCallback } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { TabBar, TabView } from 'react-native-tab-view';
import { Box } from '../Box';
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
  scrollEnabled: isScrollable = false,
  animationEnabled = false,
  renderCustomTabBar,
  ...props
}: TabViewContainerProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { fontScale } = useWindowDimensions();
  // Large labels would run into each other in tabs of one width.
  const scrollEnabled = isScrollable || fontScale > 1.3;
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

  const options = Object.fromEntries(routes.map(({ key, title }) => [key, { labelText: t(title) }]));

  return (
    <TabView
      navigationState={{ index: currentIndex, routes }}
      animationEnabled={animationEnabled}
      options={options}
      commonOptions={{
        label: ({ focused, labelText, route }) => (
          // The kit would put a badge into the far corner of a wide tab.
          <Box flexDirection="row" alignItems="center" justifyContent="center" gap="xxs">
            {renderLabel({ activeTextColor, inactiveTextColor, focused, labelText, title: t(route.title) })}
            {route.badge}
          </Box>
        ),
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
