/*
 * Builds the bottom tab navigator of the retail area from a fixed table of tabs, leaving
 * FuturesScreen out until the experiment hook has reported true once. The table supplies names,
 * translation keys, icons and screens, and the render filters it and turns each remaining entry
 * into a Tab.Screen.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { FuturesBottomNavigationLabel } from 'modules/futures/tab/FuturesBottomNavigationLabel';
import { FuturesFilledIcon } from 'modules/futures/tab/FuturesFilledIcon';
import { MarketHint } from 'modules/futures/tab/MarketHint';
import { useIsShowFuturesExperiment } from 'modules/futures/tab/useIsShowFuturesExperiment';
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
import { BottomNavigationIcon } from 'packages/tessel-ui';
import {
  K_TRACKING_DOVRA_PAGE_VIEW_EXPLORE_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_HOME_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_MARKET_SCREEN,
} from 'packages/tracking/startEvents';
import { type ComponentProps, useEffect, useState } from 'react';
import { type TabEntry, tabNavigator, tabOptions, tabScreen, useTabBar } from './tabs';
import { withMaintenanceMode } from './wrapRoutes';

const Tab = createBottomTabNavigator<ParamListBase>();

const K_TRACKING_DOVRA_PAGE_VIEW_FUTURES_SCREEN = 'Futures Menu - Click Futures Menu';

/**
 * Draws the hint next to the standard icon and passes the icon's props on unchanged, so it can
 * stand in as the TabIcon of an entry.
 */
const MarketTabIcon = (props: ComponentProps<typeof BottomNavigationIcon>) => (
  <>
    <MarketHint />
    <BottomNavigationIcon {...props} />
  </>
);

/**
 * The order here is the order in the bar. The table is built at module load, so MarketTabIcon has
 * to be defined above it, and the screen components keep their identity between renders.
 */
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
    TabIcon: MarketTabIcon,
    screen: tabScreen('MarketScreen', K_TRACKING_DOVRA_PAGE_VIEW_MARKET_SCREEN),
  },
  {
    name: 'FuturesScreen',
    label: 'Futures',
    icon: DovraProFutures,
    focusedIcon: FuturesFilledIcon,
    TabLabel: FuturesBottomNavigationLabel,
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

/** The retail area's tabs. The Futures tab joins them once its experiment says so, and then stays. */
function Tabs() {
  const { t } = useTranslation();
  const { isShowFuturesTab } = useIsShowFuturesExperiment();
  // Works as a latch: no code sets it back to false. If the experiment reports false, true, false,
  // the tab appears at the second value and remains until Tabs unmounts. Filtering on
  // isShowFuturesTab directly would remove the route, even under a user who has it open.
  const [hasFutures, setHasFutures] = useState(false);
  useEffect(() => {
    if (isShowFuturesTab) setHasFutures(true);
  }, [isShowFuturesTab]);

  // With hasFutures false the filter leaves four tabs; once true, Futures takes its place between
  // market and wallet, moving the wallet from fourth to fifth. Keys and routes go by name, so the
  // other tabs are matched across that change.
  return (
    <Tab.Navigator {...tabNavigator} screenOptions={useTabBar()}>
      {tabs
        .filter(({ name }) => name !== 'FuturesScreen' || hasFutures)
        .map((tab) => (
          <Tab.Screen key={tab.name} name={tab.name} component={tab.screen} options={tabOptions(tab, t(tab.label))} />
        ))}
    </Tab.Navigator>
  );
}

export const TabStack = withMaintenanceMode(Tabs);
