/*
 * Puts open and past orders into two tabs under one title. The route can ask for the history tab
 * with type 'history'; with any other type, or no params at all, the start is left to TabPage.
 */
import { TabPage } from 'modules/shared/screen/TabPage';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { SceneMap } from 'packages/tessel-ui';
import { HistoryLimitOrderTab } from './HistoryLimitOrderTab';
import { OpenLimitOrderTab } from './OpenLimitOrderTab';

const tabs = [
  { key: 'open_order', testID: 'open_order', title: 'wallet.all_orders.open.tab' },
  { key: 'history_order', testID: 'history_order', title: 'wallet.all_orders.history.tab' },
];

/**
 * The keys must equal those in tabs, since a scene is found by the key of its route. Built once
 * outside the component, so that a render doesn't make a new scene function.
 */
const renderScene = SceneMap({ open_order: OpenLimitOrderTab, history_order: HistoryLimitOrderTab });

/** All orders of the customer: those that wait, and those that are over. */
export default function WalletOrderScreen() {
  const { t, route } = useCommonProps<'WalletOrderScreen'>();
  return (
    <TabPage
      title={t('wallet.all_orders.header')}
      routes={tabs}
      first={route.params?.type === 'history' ? 'history_order' : undefined}
      renderScene={renderScene}
      animationEnabled
      lazy
    />
  );
}
