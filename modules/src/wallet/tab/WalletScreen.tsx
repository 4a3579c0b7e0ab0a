/*
 * Shows two tabs, the wallet and the overview, with NextStepStrip beneath both. WalletScreen holds
 * the index of the open tab, which TabViewContainer reads and changes.
 */
import { NextStepStrip } from 'modules/identity/public';
import { ScreenContainer } from 'packages/components';
import { SceneMap } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { useState } from 'react';
import { WalletOverviewScene } from '../overview/WalletOverviewScene';
import { WalletBalanceScene } from './WalletBalanceScene';

const tabs = [
  { key: 'wallet', title: 'general.label.wallet' },
  { key: 'overview', title: 'wallet.tab.overview' },
];

/**
 * Its keys must match those in tabs. It stays outside the component, since a new inline function
 * on each render would be a new component type and lose its scene's state.
 */
const renderScene = SceneMap({
  wallet: WalletBalanceScene,
  overview: () => <WalletOverviewScene productSource="Retail" />,
});

/** The wallet of the exchange, and beside it what the customer holds in all of its wallets. */
export default function WalletScreen() {
  const [index, setIndex] = useState(0);
  return (
    <ScreenContainer safeAreaBottom={false} enableFocusAwareStatusBar>
      <TabViewContainer routes={tabs} currentIndex={index} onIndexChange={setIndex} renderScene={renderScene} lazy />
      <NextStepStrip fromScreen="Wallet" />
    </ScreenContainer>
  );
}
