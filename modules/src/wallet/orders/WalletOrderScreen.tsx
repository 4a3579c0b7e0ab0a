import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { SceneMap, TabViewContainer, useNavigationHeader } from 'packages/tessel-ui';
import { useState } from 'react';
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

function HistoryLimitOrderTab() {
  const { t } = useTranslation();
  return <EmptyState title={t('not_yet.page.title')} text={t('not_yet.page.desc')} />;
}
