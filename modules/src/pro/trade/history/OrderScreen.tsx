/*
 * Puts open orders, order history and trading history side by side as tabs of one page. The routes
 * name the tabs and the scene map says what fills them, joined by their keys, while the filters
 * behind both histories are looked after here, above the tabs.
 */
import { TabPage } from 'modules/shared/screen/TabPage';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { SceneMap } from 'packages/tessel-ui';
import { OpenOrderContent } from '../orders/OpenOrderContent';
import { useFreshHistoryFilters } from './filters';
import { OrderHistoryContent } from './OrderHistoryContent';
import { TradingHistoryContent } from './TradingHistoryContent';
import { HISTORY_TABS_TEST_LABELS, K_PRO_HISTORY_TAB } from './testIds';

/**
 * A key added here needs a scene under the same key in renderScene.
 */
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

/**
 * Made once, outside the component, so the scenes keep their identity when the screen renders
 * again.
 */
const renderScene = SceneMap({
  [K_PRO_HISTORY_TAB.openOrders]: OpenOrderContent,
  [K_PRO_HISTORY_TAB.orderHistory]: OrderHistoryContent,
  [K_PRO_HISTORY_TAB.tradingHistory]: TradingHistoryContent,
});

/** The customer's orders in Pro: those that wait, and what has become of the others. */
export default function OrderScreen() {
  const { t } = useCommonProps<'OrderScreen'>();
  // These are the same names under which the two history tabs read their filters.
  useFreshHistoryFilters('orders', 'trades');
  return <TabPage title={t('pro.trade.history.label')} routes={routes} renderScene={renderScene} scrollEnabled lazy />;
}
