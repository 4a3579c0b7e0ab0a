/*
 * Shows the Pro wallet as three tabs: spot, perps and the overview of all wallets. The route's
 * mode picks the first tab, and useWalletMode can move the selection later, just as the customer's
 * own swipe or press does, so one index serves both. The bar is drawn in the dark theme, while
 * each page is given back the theme that was in force outside.
 */
import { PerpsDepositNudgeProvider } from 'modules/futures/guard/public';
import { PerpsWalletScene } from 'modules/futures/wallet/public';
import {
  K_PERPS_WALLET_OPEN_ORDER_MODE,
  K_PERPS_WALLET_OPEN_POSITION_MODE,
  K_PERPS_WALLET_SPOT_MODE,
  K_WALLET_OVERVIEW_MODE,
} from 'modules/pro/core/public';
import { useWalletMode } from 'modules/pro/shared/wallet/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { WalletOverviewScene } from 'modules/wallet/overview/public';
import { ScreenContainer } from 'packages/components';
import { Box, darkTheme, SceneMap, TesselUIThemeProvider, useTheme } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import type { TabViewContainerProps } from 'packages/tessel-ui/tabs/types';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useCallback, useState } from 'react';
import { SpotWalletScene } from './spot/SpotWalletScene';

/**
 * The order counts, since tabOfMode points here by position; each key must also have its entry in
 * scenes.
 */
const tabs = [
  { key: 'spot', title: 'pro.home.futures.tab.spot', testID: 'tab-spot' },
  { key: 'perps', title: 'pro.home.futures.tab.futures', testID: 'tab-futures' },
  { key: 'overview', title: 'overview.menu', testID: 'tab-overview' },
];
/**
 * Made once, outside the component, so that a render does not create new scene components and
 * remount the pages.
 */
const scenes = SceneMap({ spot: SpotWalletScene, perps: PerpsWalletScene, overview: () => <WalletOverviewScene /> });

/**
 * Two modes share the perps tab. A mode without an entry gives undefined, which callers replace
 * with a tab of their own.
 */
const tabOfMode: Record<string, number | undefined> = {
  [K_PERPS_WALLET_SPOT_MODE]: 0,
  [K_PERPS_WALLET_OPEN_ORDER_MODE]: 1,
  [K_PERPS_WALLET_OPEN_POSITION_MODE]: 1,
  [K_WALLET_OVERVIEW_MODE]: 2,
};

/** What the customer has in Pro, and in all of their wallets together. */
export default function ProWalletScreen() {
  const { mode: wanted = '' } = useCommonProps<'ProWalletScreen'>().route.params ?? {};
  const { theme } = useTheme();
  const width = useColumnWidth();
  // Read at the first render only: without a mode the lookup finds nothing and tab 0, spot, opens.
  const [index, setIndex] = useState(tabOfMode[wanted] ?? 0);
  // A mode without a tab leaves the open one as it is, where a fallback to 0 would throw the
  // customer back to spot.
  useWalletMode(wanted, (mode) => setIndex((open) => tabOfMode[mode] ?? open));
  // The tabs are dark, the pages below them as the customer wants them.
  const renderScene = useCallback<TabViewContainerProps['renderScene']>(
    (scene) => (
      <TesselUIThemeProvider theme={theme}>
        <Box flex={1} bg="canvasPrimary">
          {scenes(scene)}
        </Box>
      </TesselUIThemeProvider>
    ),
    [theme],
  );
  return (
    <TesselUIThemeProvider theme={darkTheme}>
      <ScreenContainer safeAreaBottom={false} enableFocusAwareStatusBar bg="black" statusBarColor="black">
        <PerpsDepositNudgeProvider>
          <TabViewContainer
            routes={tabs}
            currentIndex={index}
            onIndexChange={setIndex}
            renderScene={renderScene}
            activeTextColor="staticLight"
            backgroundBarColor="black"
            // Before it is measured: otherwise the titles lie upon each other for a moment.
            initialLayout={{ width }}
            lazy
          />
        </PerpsDepositNudgeProvider>
      </ScreenContainer>
    </TesselUIThemeProvider>
  );
}
