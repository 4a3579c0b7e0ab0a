import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { useAuthKYCW3W } from 'modules/identity/guard/useKYCGuard';
import { useIsWeb3ScreenerEnabled, useIsWeb3SwapEnabled } from 'modules/web3-wallet/core/switches';
import { withW3WOnboarding } from 'modules/web3-wallet/keys/gate/withW3WOnboarding';
import { pairDapp } from 'modules/web3-wallet/walletConnect/connections';
import { useApproved } from 'packages/account/useVerified';
import { useTranslation } from 'packages/i18n';
import { Discover } from 'packages/icons/Discover';
import { DiscoverFilled } from 'packages/icons/DiscoverFilled';
import { Explore } from 'packages/icons/Explore';
import { ExploreFilled } from 'packages/icons/ExploreFilled';
import { Swap } from 'packages/icons/Swap';
import { SwapFilled } from 'packages/icons/SwapFilled';
import { Wallet } from 'packages/icons/Wallet';
import { WalletFilled } from 'packages/icons/WalletFilled';
import { navigationService } from 'packages/navigation';
import { useEffect } from 'react';
import { type TabEntry, tabNavigator, tabOptions, tabScreen, useTabBar } from './tabs';
import { withMaintenanceMode } from './wrapRoutes';

const Tab = createBottomTabNavigator<ParamListBase>();

const tabs: TabEntry[] = [
  {
    name: 'W3WHomeTabScreen',
    label: 'web3.wallet.menu',
    icon: Wallet,
    focusedIcon: WalletFilled,
    screen: withW3WOnboarding(tabScreen('W3WHomeTabScreen')),
  },
  {
    name: 'W3WTokensTabScreen',
    label: 'Tokens',
    icon: Discover,
    focusedIcon: DiscoverFilled,
    screen: withW3WOnboarding(tabScreen('W3WTokensTabScreen')),
  },
  {
    name: 'W3WSwapTabScreen',
    label: 'web3.swap.page_title',
    icon: Swap,
    focusedIcon: SwapFilled,
    screen: withW3WOnboarding(tabScreen('W3WSwapTabScreen')),
    testID: 'btn-swap-menu',
  },
  {
    name: 'W3WBrowserTabScreen',
    label: 'web3.browser.menu',
    icon: Explore,
    focusedIcon: ExploreFilled,
    screen: withW3WOnboarding(tabScreen('W3WBrowserTabScreen')),
    // A frozen page is lost on iPhones, and never hears of a signature that it waits for.
    freezeOnBlur: false,
  },
];

const isPairRequest = (uri: string) => uri.startsWith('wc:') && /[?&]symKey=./.test(uri);

/** A dapp wants to be connected to the wallet, which each link asks for once. */
function useAnswerPairing() {
  const { uri } = (useRoute().params ?? {}) as { uri?: string };
  useEffect(() => {
    if (uri && isPairRequest(uri)) void pairDapp(uri, 'deeplink');
  }, [uri]);
}

/** A tab that somebody has asked for is there until the exchange says that it is switched off. */
function useIsAskedFor() {
  const { key, params } = useRoute();
  const open = useNavigation()
    .getState()
    ?.routes.find((route) => route.key === key)?.state;
  const asked = [(params as { screen?: string } | undefined)?.screen, open?.routes.at(open.index ?? -1)?.name];
  return (name: string) => asked.includes(name);
}

/** The web3 area's tabs. Two of them can be switched off, and whoever isn't verified has no use for the market of tokens. */
function Tabs() {
  const { t } = useTranslation();
  const { isAuthKYCApproved, validateAuthKYC } = useAuthKYCW3W();
  // A page that is loaded anew opens the tab that it shows before anybody has asked the exchange.
  const { isVerified } = useApproved(null);
  const isAskedFor = useIsAskedFor();
  const { data: isScreenerEnabled = isAskedFor('W3WTokensTabScreen') } = useIsWeb3ScreenerEnabled();
  const { data: isSwapEnabled = isAskedFor('W3WSwapTabScreen') } = useIsWeb3SwapEnabled();
  useAnswerPairing();
  const isShown: Record<string, boolean> = {
    W3WTokensTabScreen: isVerified && isScreenerEnabled,
    W3WSwapTabScreen: isSwapEnabled,
  };

  /** The browser is for verified customers: others read on its tab what is missing. */
  const checkFirst = {
    tabPress(event: { preventDefault: () => void }) {
      if (isAuthKYCApproved) return;
      event.preventDefault();
      void validateAuthKYC().then((canProceed) => {
        if (canProceed) void navigationService.navigate('W3WBrowserTabScreen');
      });
    },
  };

  return (
    <Tab.Navigator {...tabNavigator} screenOptions={{ ...useTabBar(), tabBarHideOnKeyboard: true }}>
      {tabs
        .filter(({ name }) => isShown[name] ?? true)
        .map((tab) => (
          <Tab.Screen
            key={tab.name}
            name={tab.name}
            component={tab.screen}
            options={tabOptions(tab, t(tab.label))}
            listeners={tab.name === 'W3WBrowserTabScreen' ? checkFirst : undefined}
          />
        ))}
    </Tab.Navigator>
  );
}

export default withMaintenanceMode(Tabs);
