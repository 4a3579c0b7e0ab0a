import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { SceneMap, useNavigationHeader } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { useState } from 'react';
import { HistoryLimitOrderTab } from './HistoryLimitOrderTab';
import { OpenLimitOrderTab } from './OpenLimitOrderTab';

const tabs = [
  { key: 'open_order', testID: 'open_order', title: 'wallet.all_orders.open.tab' },
  { key: 'history_order', testID: 'history_order', title: 'wallet.all_orders.history.tab' },
];

const renderScene = SceneMap({ open_order: OpenLimitOrderTab, history_order: HistoryLimitOrderTab });

/** All orders of the customer: those that wait, and those that are over. */
export default function WalletOrderScreen() {
  const { t, route } = useCommonProps<'WalletOrderScreen'>();
  useNavigationHeader({ navigation: useNavigation(), title: t('wallet.all_orders.header') });
  const [index, setIndex] = useState(route.params?.type === 'history' ? 1 : 0);
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <TabViewContainer
        routes={tabs}
        currentIndex={index}
        onIndexChange={setIndex}
        renderScene={renderScene}
        animationEnabled
        lazy
      />
    </ScreenContainer>
  );
}
