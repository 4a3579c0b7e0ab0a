import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { FuturesBottomNavigationLabel } from 'modules/futures/tab/FuturesBottomNavigationLabel';
import { FuturesFilledIcon } from 'modules/futures/tab/FuturesFilledIcon';
import { MarketHint } from 'modules/futures/tab/MarketHint';
import { useIsShowFuturesExperiment } from 'modules/market/useIsShowFuturesExperiment';
import { useTranslation } from 'packages/i18n';
import { DovraProFutures } from 'packages/icons/DovraProFutures';
import { Home } from 'packages/icons/Home';
import { HomeFilled } from 'packages/icons/HomeFilled';
import { Market } from 'packages/icons/Market';
import { MarketFilled } from 'packages/icons/MarketFilled';
import { News } from 'packages/icons/News';
import { NewsFilled } from 'packages/icons/NewsFilled';
import { Wallet } from 'packages/icons/Wallet';
import { WalletFilled } from 'packages/icons/WalletFilled';
import type { RouteName } from 'packages/navigation/routes';
import { withGroupQuery } from 'packages/network';
import { BottomNavigationIcon, BottomNavigationLabel, useTheme } from 'packages/tessel-ui';
import {
  K_TRACKING_DOVRA_PAGE_VIEW_EXPLORE_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_HOME_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_MARKET_SCREEN,
} from 'packages/tracking/events';
import { withViewEvent } from 'packages/tracking/withViewEvent';
import { type ComponentProps, type ComponentType, useEffect, useState } from 'react';
import { AreaNotInThisVersionScreen } from '../screens/NotInThisVersionScreen';
import { routeTable } from './routeTable';
import { withErrorPage } from './withErrorPage';
import { withMaintenanceMode } from './wrapRoutes';

const Tab = createBottomTabNavigator<ParamListBase>();

const K_TRACKING_DOVRA_PAGE_VIEW_FUTURES_SCREEN = 'Futures Menu - Click Futures Menu';

/** Made once, when the app loads: a component made while drawing would start the tab anew each time. */
function tabScreen(name: RouteName, event?: string): ComponentType {
  const screen = routeTable[name]?.screen;
  const content = screen ? withErrorPage(screen) : AreaNotInThisVersionScreen;
  return withGroupQuery(event ? withViewEvent(content, event) : content);
}

type Icon = ComponentProps<typeof BottomNavigationIcon>['icon'];
type TabEntry = { name: RouteName; label: string; icon: Icon; focusedIcon: Icon; screen: ComponentType };

const tabs: TabEntry[] = [
  {
    name: 'HomeScreen',
    label: 'home.navigation.home',
    icon: Home,
    focusedIcon: HomeFilled,
    screen: tabScreen('HomeScreen', K_TRACKING_DOVRA_PAGE_VIEW_HOME_SCREEN),
  },
  {
    name: 'ExploreScreen',
    label: 'home.navigation.explore',
    icon: News,
    focusedIcon: NewsFilled,
    screen: tabScreen('ExploreScreen', K_TRACKING_DOVRA_PAGE_VIEW_EXPLORE_SCREEN),
  },
  {
    name: 'MarketScreen',
    label: 'home.navigation.market',
    icon: Market,
    focusedIcon: MarketFilled,
    screen: tabScreen('MarketScreen', K_TRACKING_DOVRA_PAGE_VIEW_MARKET_SCREEN),
  },
  {
    name: 'FuturesScreen',
    label: 'Futures',
    icon: DovraProFutures,
    focusedIcon: FuturesFilledIcon,
    screen: tabScreen('FuturesScreen', K_TRACKING_DOVRA_PAGE_VIEW_FUTURES_SCREEN),
  },
  {
    name: 'WalletScreen',
    label: 'home.navigation.wallet',
    icon: Wallet,
    focusedIcon: WalletFilled,
    screen: tabScreen('WalletScreen'),
  },
];

const MarketTabIcon = (props: ComponentProps<typeof BottomNavigationIcon>) => (
  <>
    <MarketHint />
    <BottomNavigationIcon {...props} />
  </>
);

/** The retail area's tabs. The Futures tab joins them once its experiment says so, and then stays. */
function Tabs() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isShowFuturesTab } = useIsShowFuturesExperiment();
  const [hasFutures, setHasFutures] = useState(false);
  useEffect(() => {
    if (isShowFuturesTab) setHasFutures(true);
  }, [isShowFuturesTab]);

  return (
    <Tab.Navigator
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: colors.inkPrimary,
        tabBarInactiveTintColor: colors.inkPrimary,
        tabBarStyle: {
          backgroundColor: colors.canvasPrimary,
          borderTopWidth: 1,
          borderTopColor: colors.outline,
          elevation: 0,
        },
      }}
    >
      {tabs
        .filter(({ name }) => name !== 'FuturesScreen' || hasFutures)
        .map(({ name, label, icon, focusedIcon, screen }) => {
          const TabIcon = name === 'MarketScreen' ? MarketTabIcon : BottomNavigationIcon;
          const TabLabel = name === 'FuturesScreen' ? FuturesBottomNavigationLabel : BottomNavigationLabel;
          return (
            <Tab.Screen
              key={name}
              name={name}
              component={screen}
              options={{
                tabBarAccessibilityLabel: t(label),
                tabBarButtonTestID: `tab-${name}`,
                tabBarIcon: ({ focused }) => <TabIcon focused={focused} icon={icon} focusedIcon={focusedIcon} />,
                tabBarLabel: ({ focused }) => <TabLabel focused={focused} label={t(label)} />,
              }}
            />
          );
        })}
    </Tab.Navigator>
  );
}

export const TabStack = withMaintenanceMode(Tabs);
