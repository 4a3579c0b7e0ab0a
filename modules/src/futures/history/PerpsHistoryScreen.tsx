/*
 * Puts the futures history into one page of tabs and leaves the rows to the tab components. A
 * route key ties a title in `routes` to its component in `renderScene`, so a new tab needs its key
 * in both. The order of `routes` is the order of the tabs, and `route.params.tab` says which one
 * to open first.
 */
import {
  K_FUNDING_HISTORY_ROUTE_KEY,
  K_OPEN_ORDERS_ROUTE_KEY,
  K_ORDER_HISTORY_ROUTE_KEY,
  K_TRADE_HISTORY_ROUTE_KEY,
  useOpenPerpsOrders,
} from 'modules/pro/core/public';
import { TabPage } from 'modules/shared/screen/TabPage';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { SceneMap } from 'packages/tessel-ui';
import { FundingHistoryTab } from './FundingHistoryTab';
import { OpenOrdersTab } from './OpenOrdersTab';
import { OrderHistoryTab } from './OrderHistoryTab';
import { TradeHistoryTab } from './TradeHistoryTab';

/**
 * Made once, outside the component, so that `TabPage` gets the same function at each render.
 */
const renderScene = SceneMap({
  [K_OPEN_ORDERS_ROUTE_KEY]: OpenOrdersTab,
  [K_ORDER_HISTORY_ROUTE_KEY]: OrderHistoryTab,
  [K_TRADE_HISTORY_ROUTE_KEY]: TradeHistoryTab,
  [K_FUNDING_HISTORY_ROUTE_KEY]: FundingHistoryTab,
});

/** The customer's futures orders: those that wait, what has become of the others, and what positions have cost. */
export default function PerpsHistoryScreen() {
  const { t, route } = useCommonProps<'PerpsHistoryScreen'>();
  // Undefined until the orders are known, which is not the same as 0: an empty list still takes
  // the title with a number.
  const count = useOpenPerpsOrders().data?.length;
  const routes = [
    {
      key: K_OPEN_ORDERS_ROUTE_KEY,
      title: count === undefined ? 'pro.history.open_orders.tab' : t('pro.trade.open_orders.tab', { value: count }),
    },
    { key: K_ORDER_HISTORY_ROUTE_KEY, title: 'pro.history.order_history.tab' },
    { key: K_TRADE_HISTORY_ROUTE_KEY, title: 'pro.history.trading_history.tab' },
    { key: K_FUNDING_HISTORY_ROUTE_KEY, title: 'pro.futures.history.funding.tab' },
  ];
  return (
    <TabPage
      title={t('pro.trade.history.label')}
      first={route.params?.tab}
      routes={routes}
      renderScene={renderScene}
      scrollEnabled
      lazy
    />
  );
}
