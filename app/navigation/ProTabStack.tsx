/*
 * Builds the bottom tab navigator of the Pro area from one table of tabs and lets the feature
 * status steer it. The status from useFeatureControl has three effects: maintenance hides the bar
 * and sends a focused tab other than home to ProHomeScreen, OFF switches the app to retail mode,
 * and each change leaves a breadcrumb. Hide and reveal events from proEvent also drive the bar,
 * which shows only when neither source wants it gone.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ParamListBase, TabActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { FuturesFilledIcon } from 'modules/futures/tab/FuturesFilledIcon';
import { K_HIDE_TAB_EVENT, K_REVEAL_TAB_EVENT } from 'modules/pro/core/constants';
import {
  K_TRACKING_PAGE_VIEW_HOMEPAGE_PRO,
  K_TRACKING_PAGE_VIEW_MARKET_PRO,
  K_TRACKING_PAGE_VIEW_WALLET_PRO,
} from 'modules/pro/core/events';
import { ProFeeds } from 'modules/pro/core/live/ProFeeds';
import { proEvent } from 'modules/pro/core/proEvent';
import { useTranslation } from 'packages/i18n';
import { DovraProFutures } from 'packages/icons/DovraProFutures';
import { DovraProTrade } from 'packages/icons/DovraProTrade';
import { DovraProTradeFilled } from 'packages/icons/DovraProTradeFilled';
import { Home } from 'packages/icons/Home';
import { HomeFilled } from 'packages/icons/HomeFilled';
import { Market } from 'packages/icons/Market';
import { MarketFilled } from 'packages/icons/MarketFilled';
import { Wallet } from 'packages/icons/Wallet';
import { WalletFilled } from 'packages/icons/WalletFilled';
import { useAppSwitcher } from 'packages/navigation/appSwitcher';
import { FeatureFlagStatus, useFeatureControl } from 'packages/navigation/featureControl';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { type ComponentType, startTransition, useCallback, useEffect, useState } from 'react';
import { type TabEntry, tabNavigator, tabOptions, tabScreen, useTabBar, withWayBack } from './tabs';
import { withMaintenanceMode } from './wrapRoutes';

const Tab = createBottomTabNavigator<ParamListBase>();

/** A maintenance takes the bar away. The home says why, and has the way out that a phone without a back key needs. */
function withHomeInMaintenance(Screen: ComponentType): ComponentType {
  // The wrapped screen still renders during maintenance; the jump happens in a focus effect, so a
  // tab in the background stays put until it gains focus.
  return function TabOfOpenExchange() {
    const navigation = useNavigation();
    const isInMaintenance = useFeatureControl().status === FeatureFlagStatus.MAINTENANCE;
    // The effect runs on focus and again when its callback changes while the screen is focused.
    // Maintenance that starts while the wallet is open therefore moves the user at once. Without
    // useCallback, the effect would run again after every render.
    useFocusEffect(
      useCallback(() => {
        if (isInMaintenance) navigation.dispatch(TabActions.jumpTo('ProHomeScreen'));
      }, [isInMaintenance, navigation]),
    );
    return <Screen />;
  };
}

/**
 * Screens are wrapped here, once at module load, because wrapping during a render would give React
 * a new component type each time and remount the tab. ProHomeScreen goes without
 * withHomeInMaintenance, as it is the target of that jump.
 */
const tabs: TabEntry[] = [
  {
    name: 'ProHomeScreen',
    label: 'pro.home.menu',
    icon: Home,
    focusedIcon: HomeFilled,
    screen: withWayBack(tabScreen('ProHomeScreen', K_TRACKING_PAGE_VIEW_HOMEPAGE_PRO)),
    testID: 'navbar-home',
  },
  {
    name: 'ProMarketScreen',
    label: 'pro.market.menu',
    icon: Market,
    focusedIcon: MarketFilled,
    screen: withWayBack(withHomeInMaintenance(tabScreen('ProMarketScreen', K_TRACKING_PAGE_VIEW_MARKET_PRO))),
    testID: 'navbar-markets',
  },
  {
    name: 'ProTradeStack',
    label: 'pro.trade.menu',
    icon: DovraProTrade,
    focusedIcon: DovraProTradeFilled,
    screen: withWayBack(withHomeInMaintenance(tabScreen('ProTradeStack'))),
    testID: 'navbar-trade',
  },
  {
    name: 'PerpsTradeStack',
    label: 'Futures',
    icon: DovraProFutures,
    focusedIcon: FuturesFilledIcon,
    screen: withWayBack(withHomeInMaintenance(tabScreen('PerpsTradeStack'))),
    testID: 'navbar-discover',
  },
  {
    name: 'ProWalletScreen',
    label: 'pro.wallet.menu',
    icon: Wallet,
    focusedIcon: WalletFilled,
    screen: withWayBack(withHomeInMaintenance(tabScreen('ProWalletScreen', K_TRACKING_PAGE_VIEW_WALLET_PRO))),
    testID: 'navbar-wallet',
  },
];

/** The bar gives way to the market drawer, which lies below it. */
function useIsBarWanted(): boolean {
  // Starts as true, so the bar counts as wanted until the first hide event arrives.
  const [isWanted, setIsWanted] = useState(true);
  useEffect(() => {
    const subscription = proEvent.subscribe(({ name }) => {
      // Other event names must stop here: the comparison below would turn any of them into false
      // and hide the bar.
      if (name !== K_HIDE_TAB_EVENT && name !== K_REVEAL_TAB_EVENT) return;
      // The drawer, and the market that was chosen in it, come first.
      startTransition(() => setIsWanted(name === K_REVEAL_TAB_EVENT));
    });
    return subscription.unsubscribe;
  }, []);
  return isWanted;
}

/** Whoever is in the Pro area when it is switched off comes back to the retail one. */
function useLeaveWhenOff(status: FeatureFlagStatus | undefined): void {
  const { appMode, switchToRetailMode } = useAppSwitcher();
  useEffect(() => {
    errorMonitor.addBreadcrumb({
      category: 'pro_core',
      level: 'info',
      message: 'Pro Exchange Status Flag',
      data: { appMode, proAppStatus: status },
    });
  }, [appMode, status]);
  // Only OFF leaves the area. An undefined status or MAINTENANCE passes through without a switch.
  useEffect(() => {
    if (status === FeatureFlagStatus.OFF) switchToRetailMode();
  }, [status, switchToRetailMode]);
}

/** The Pro area's tabs. */
function Tabs() {
  const { t } = useTranslation();
  const { status } = useFeatureControl();
  const isBarWanted = useIsBarWanted();
  useLeaveWhenOff(status);
  // Either reason alone hides the bar. A reveal event during maintenance sets isBarWanted to true,
  // yet isHidden is still false || true, so the bar stays away. ProFeeds sits beside the navigator
  // and so stays mounted while tabs change.
  return (
    <>
      <ProFeeds />
      <Tab.Navigator
        {...tabNavigator}
        screenOptions={useTabBar({ isHidden: !isBarWanted || status === FeatureFlagStatus.MAINTENANCE })}
      >
        {tabs.map((tab) => (
          <Tab.Screen key={tab.name} name={tab.name} component={tab.screen} options={tabOptions(tab, t(tab.label))} />
        ))}
      </Tab.Navigator>
    </>
  );
}

export default withMaintenanceMode(Tabs);
