import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { NextStepStrip } from 'modules/identity/public';
import { K_PERPS_TAB_KEY, K_SPOT_TAB_KEY, K_STORAGE_MARKET_DEFAULT_TAB_KEY } from 'modules/pro/core/public';
import { usePerpsTabTag } from 'modules/pro/markets/list/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { lazy } from 'packages/navigation/lazy';
import { defaultKVStore } from 'packages/storage';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { memo, useCallback, useState } from 'react';
import { SpotMarketTab } from './SpotMarketTab';
import { useHasSeenMarketScreen } from './useHasSeenMarketScreen';

const tabs = [
  { key: K_SPOT_TAB_KEY, title: 'pro.futures.tab.spot' },
  { key: K_PERPS_TAB_KEY, title: 'pro.futures.tab.futures' },
];

const Spot = memo(SpotMarketTab);
/** With the streams that its prices come by. */
const Futures = lazy(async () => ({ default: (await import('modules/futures/market/public')).FuturesMarketTab }));

/**
 * The Market tab. Whoever comes back to it from another tab finds the page that it was opened with; whoever comes back from
 * a market finds the list that it stands in.
 */
export default function MarketScreen() {
  const { params, key } = useCommonProps<'MarketScreen'>().route;
  const tabNavigator = useNavigation();
  const badge = usePerpsTabTag();
  const first = params?.initialTab === 'FUTURES' ? 1 : 0;
  const [index, setIndex] = useState(first);
  const [openedWith, setOpenedWith] = useState(params);
  if (openedWith !== params) {
    setOpenedWith(params);
    setIndex(first);
  }
  useFocusEffect(
    useCallback(
      () => () => {
        const state = tabNavigator.getState();
        if (state?.routes[state.index]?.key !== key) setIndex(first);
      },
      [first, key, tabNavigator],
    ),
  );
  useHasSeenMarketScreen();

  return (
    <ScreenContainer safeAreaBottom={false} enableFocusAwareStatusBar>
      <TabViewContainer
        routes={tabs.map((tab) => (tab.key === K_PERPS_TAB_KEY ? { ...tab, badge } : tab))}
        currentIndex={index}
        onIndexChange={(next) => {
          setIndex(next);
          // Pro opens its markets on the page that was chosen last.
          defaultKVStore.set(K_STORAGE_MARKET_DEFAULT_TAB_KEY, tabs[next]!.key);
        }}
        renderScene={({ route }) => (route.key === K_SPOT_TAB_KEY ? <Spot /> : <Futures isOpen={index === 1} />)}
        swipeEnabled={false}
        lazy
      />
      <NextStepStrip fromScreen="Market" />
    </ScreenContainer>
  );
}
