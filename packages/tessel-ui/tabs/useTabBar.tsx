/*
 * Turns a look given in colour tokens into the two things a tab view takes: options by route key,
 * which hold the labels, and a function that draws the bar around them. A caller has to pass on
 * both. The bar function stays the same one while its inputs do; the options are built in every
 * render, so a changed badge or title shows without further care.
 */
import { useTranslation } from 'packages/i18n';
import { type ComponentProps, useCallback } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { TabBar } from 'react-native-tab-view';
import { Box } from '../Box';
import { Text } from '../Text';
import { useTheme } from '../theme/ThemeContext';
import { renderLabel } from './renderLabel';
import type { TabBarLook, TabRoute } from './types';
import { useTabBarIndicatorStyle } from './useTabBarIndicatorStyle';

type BarProps = ComponentProps<typeof TabBar<TabRoute>>;

/** The bar above the tabs: their labels in the customer's language, with badges, over an indicator. */
export function useTabBar({
  routes,
  activeTextColor = 'inkPrimary',
  inactiveTextColor = 'inkTertiary',
  indicatorColor = 'productPrimary',
  backgroundBarColor = 'canvasPrimary',
  scrollEnabled: isScrollable = false,
  barWidth,
}: TabBarLook & { routes: TabRoute[] }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { fontScale } = useWindowDimensions();
  // Large labels would run into each other in tabs of one width.
  const scrollEnabled = isScrollable || fontScale > 1.3;
  // Gets the scrolling that was settled above, large fonts included, and not the caller's own
  // wish: a fixed width would not fit tabs that are as wide as their labels.
  const indicatorStyle = useTabBarIndicatorStyle({
    color: indicatorColor,
    tabs: routes.length,
    scrollEnabled,
    barWidth,
  });

  // What is set here comes after the spread and so wins over the same props from the tab view.
  const renderTabBar = useCallback(
    (bar: BarProps) => (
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

  // The keys must be those of the routes, as the tab view looks up each tab's options by them.
  const options: BarProps['options'] = Object.fromEntries(
    routes.map(({ key, title, description, badge }) => [
      key,
      {
        labelText: t(title),
        accessibilityLabel: t(title),
        // Takes the colours as tokens, since the label resolves them itself, whereas the bar above
        // needs their values.
        label: ({ focused }) => (
          // The kit would put a badge into the far corner of a wide tab.
          <>
            <Box flexDirection="row" alignItems="center" justifyContent="center" gap="xxs">
              {renderLabel({ activeTextColor, inactiveTextColor, focused, title: t(title) })}
              {badge}
            </Box>
            {description && (
              <Text variant="label12" color="inkTertiary" textAlign="center">
                {t(description)}
              </Text>
            )}
          </>
        ),
      },
    ]),
  );
  return { options, renderTabBar };
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, boxShadow: 'none', elevation: 0 },
  ownWidth: { width: 'auto' },
});
