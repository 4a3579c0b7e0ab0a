import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useBackLeadsBelow } from 'packages/navigation/browserBack';
import { framesAtRest } from 'packages/navigation/framesAtRest';
import type { RouteName } from 'packages/navigation/routes';
import { withGroupQuery } from 'packages/network';
import { type TabsLayout, tabPages } from 'packages/platform/tabPages';
import { BottomNavigationIcon, BottomNavigationLabel, useTheme } from 'packages/tessel-ui';
import { withViewEvent } from 'packages/tracking/withViewEvent';
import type { ComponentProps, ComponentType } from 'react';
import { routeTable } from './routeTable';
import { withErrorPage } from './withErrorPage';

type Icon = ComponentProps<typeof BottomNavigationIcon>['icon'];
type Label = ComponentProps<typeof BottomNavigationLabel>;

export type TabEntry = {
  name: RouteName;
  label: string;
  icon: Icon;
  focusedIcon: Icon;
  screen: ComponentType;
  testID?: string;
  /** False for a page that has to go on while another tab is open. */
  freezeOnBlur?: boolean;
  TabIcon?: ComponentType<ComponentProps<typeof BottomNavigationIcon>>;
  TabLabel?: ComponentType<Label>;
};

/** Makes the browser's back lead out of an area that links open at any of its tabs. */
export function withWayBack(Screen: ComponentType): ComponentType {
  return function TabWithWayBack() {
    useBackLeadsBelow();
    return <Screen />;
  };
}

/** What each navigator of tabs is given. */
export const tabNavigator = { layout: ((tabs) => framesAtRest({ children: tabPages(tabs) })) satisfies TabsLayout };

/** Made once, when the app loads: a component made while drawing would start the tab anew each time. */
export function tabScreen(name: RouteName, event?: string): ComponentType {
  const content = withErrorPage(routeTable[name]!.screen!);
  return withGroupQuery(event ? withViewEvent(content, event) : content);
}

/** How a tab of any area stands in the bar. */
export const tabOptions = (
  {
    name,
    icon,
    focusedIcon,
    testID = `tab-${name}`,
    freezeOnBlur,
    TabIcon = BottomNavigationIcon,
    TabLabel = BottomNavigationLabel,
  }: TabEntry,
  label: string,
): BottomTabNavigationOptions => ({
  tabBarAccessibilityLabel: label,
  tabBarButtonTestID: testID,
  freezeOnBlur,
  tabBarIcon: ({ focused }) => <TabIcon focused={focused} icon={icon} focusedIcon={focusedIcon} />,
  tabBarLabel: ({ focused }) => <TabLabel focused={focused} label={label} />,
});

/** How the bar itself looks. */
export function useTabBar({ isHidden = false } = {}): BottomTabNavigationOptions {
  const { colors } = useTheme();
  return {
    headerShown: false,
    tabBarActiveTintColor: colors.inkPrimary,
    tabBarInactiveTintColor: colors.inkPrimary,
    tabBarStyle: {
      backgroundColor: colors.canvasPrimary,
      borderTopWidth: 1,
      borderTopColor: colors.outline,
      elevation: 0,
      display: isHidden ? 'none' : 'flex',
    },
  };
}
