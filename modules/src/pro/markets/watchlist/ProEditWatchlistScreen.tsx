import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { SceneMap, useNavigationHeader } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { useState } from 'react';
import { ProWatchlistCategory } from './api';
import { EditProWatchlistScene } from './EditProWatchlistScene';

const tabs = [
  { key: 'spot', title: 'pro.futures.markets.tab.spot' },
  { key: 'perps', title: 'pro.futures.markets.tab.futures' },
];
const renderScene = SceneMap({
  spot: () => <EditProWatchlistScene category={ProWatchlistCategory.SPOT} />,
  perps: () => <EditProWatchlistScene category={ProWatchlistCategory.PERPS} />,
});

export default function ProEditWatchlistScreen() {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation(), title: t('edit_watchlist.header') });
  const [index, setIndex] = useState(0);
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <TabViewContainer
        routes={tabs}
        currentIndex={index}
        onIndexChange={setIndex}
        renderScene={renderScene}
        swipeEnabled={false}
        lazy
      />
    </ScreenContainer>
  );
}
