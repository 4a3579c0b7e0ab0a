/*
 * Puts two histories on one page with tabs: sends and receipts, and transfers. A caller may name
 * the tab to start with in the route's params; without them `first` is undefined and the choice is
 * TabPage's.
 */
import { TabPage } from 'modules/shared/screen/TabPage';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { SceneMap } from 'packages/tessel-ui';
import { useFreshHistoryFilters } from '../history/filters';
import { HISTORY_TABS_TEST_LABELS, K_PRO_HISTORY_TAB } from '../history/testIds';
import { SendReceiveContent } from './SendReceiveContent';
import { TransferContent } from './TransferContent';

/**
 * Each key needs a scene of the same key in renderScene below.
 */
const routes = [
  {
    key: K_PRO_HISTORY_TAB.sendReceive,
    title: 'pro.history.deposit_withdraw.tab.label',
    testID: HISTORY_TABS_TEST_LABELS.BTN_TAB_SEND_RECEIVE_HISTORY,
  },
  {
    key: K_PRO_HISTORY_TAB.transfer,
    title: 'pro.history.transfer.tab',
    testID: HISTORY_TABS_TEST_LABELS.BTN_TAB_TRANSFER_HISTORY,
  },
];

/**
 * Made once, outside the component, so that TabPage gets the same function on every render and
 * scenes aren't set up anew.
 */
const renderScene = SceneMap({
  [K_PRO_HISTORY_TAB.sendReceive]: SendReceiveContent,
  [K_PRO_HISTORY_TAB.transfer]: TransferContent,
});

/** All money that has moved in Pro without a trade. */
export default function HistoryScreen() {
  const { t, route } = useCommonProps<'HistoryScreen'>();
  // Names the filters of both tabs, so a further tab with filters has to be added here as well.
  useFreshHistoryFilters('sendReceive', 'transfers');
  return (
    <TabPage
      title={t('pro.history.funds.title')}
      first={route.params?.tab}
      routes={routes}
      renderScene={renderScene}
      scrollEnabled
      lazy
    />
  );
}
