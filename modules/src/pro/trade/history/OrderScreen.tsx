import { useNavigation } from '@react-navigation/native';
import { TabToCome } from 'modules/market/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { useNavigationHeader } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { type ComponentType, useState } from 'react';
import { OpenOrderContent } from '../orders/OpenOrderContent';
import { useFreshHistoryFilters } from './filters';
import { HISTORY_TABS_TEST_LABELS, K_PRO_HISTORY_TAB } from './testIds';

const routes = [
  {
    key: K_PRO_HISTORY_TAB.openOrders,
    title: 'pro.history.open_orders.tab',
    testID: HISTORY_TABS_TEST_LABELS.BTN_TAB_OPENORDER,
  },
  {
    key: K_PRO_HISTORY_TAB.orderHistory,
    title: 'pro.history.order_history.tab',
    testID: HISTORY_TABS_TEST_LABELS.BTN_TAB_ORDERHISTORY,
  },
  {
    key: K_PRO_HISTORY_TAB.tradingHistory,
    title: 'pro.history.trading_history.tab',
    testID: HISTORY_TABS_TEST_LABELS.BTN_TAB_TRADEHISTORY,
  },
];

const scenes: Record<string, ComponentType | undefined> = {
  [K_PRO_HISTORY_TAB.openOrders]: OpenOrderContent,
};

/** The customer's orders in Pro: those that wait, and what has become of the others. */
export default function OrderScreen() {
  const { t } = useCommonProps<'OrderScreen'>();
  const [index, setIndex] = useState(0);
  useFreshHistoryFilters('orders', 'trades');
  useNavigationHeader({ navigation: useNavigation(), title: t('pro.trade.history.label') });
  return (
    <ScreenContainer safeAreaTop={false}>
      <TabViewContainer
        lazy
        routes={routes}
        currentIndex={index}
        onIndexChange={setIndex}
        renderScene={({ route }) => {
          const Scene = scenes[route.key] ?? TabToCome;
          return <Scene />;
        }}
      />
    </ScreenContainer>
  );
}
