import { useFocusEffect } from '@react-navigation/native';
import { NextStepStrip } from 'modules/identity/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { SceneMap } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { useCallback, useState } from 'react';
import { TabToCome } from '../TabToCome';
import { SpotMarketTab } from './SpotMarketTab';
import { useHasSeenMarketScreen } from './useHasSeenMarketScreen';

const tabs = [
  { key: 'spot', title: 'pro.futures.tab.spot' },
  { key: 'futures', title: 'pro.futures.tab.futures' },
];

const renderScene = SceneMap({ spot: SpotMarketTab, futures: TabToCome });

/** The Market tab. Whoever comes back to it finds the page that it was opened with. */
export default function MarketScreen() {
  const { params } = useCommonProps<'MarketScreen'>().route;
  const first = params?.initialTab === 'FUTURES' ? 1 : 0;
  const [index, setIndex] = useState(first);
  const [openedWith, setOpenedWith] = useState(params);
  if (openedWith !== params) {
    setOpenedWith(params);
    setIndex(first);
  }
  useFocusEffect(useCallback(() => () => setIndex(first), [first]));
  useHasSeenMarketScreen();

  return (
    <ScreenContainer safeAreaBottom={false} enableFocusAwareStatusBar>
      <TabViewContainer
        routes={tabs}
        currentIndex={index}
        onIndexChange={setIndex}
        renderScene={renderScene}
        swipeEnabled={false}
        lazy
      />
      <NextStepStrip fromScreen="Market" />
    </ScreenContainer>
  );
}
