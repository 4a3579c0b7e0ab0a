import { GuardedTouchable } from 'modules/identity/public';
import { useVerified } from 'packages/account/useVerified';
import { useTranslation } from 'packages/i18n';
import { TransactionHistory } from 'packages/icons/TransactionHistory';
import { navigationService } from 'packages/navigation';
import { Box, useTheme } from 'packages/tessel-ui';
import { TabStrip } from 'packages/tessel-ui/tabs/TabStrip';
import { memo, type ReactNode, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { OpenOrderTab } from '../orders/OpenOrderTab';
import { useOpenOrders } from '../orders/useOpenOrders';
import { besideTabs } from '../page/besideTabs';
import { TRADE_TABS_TEST_LABELS } from '../testIds';
import { TradeAssetList } from './TradeAssetList';

const openHistory = () => void navigationService.push('OrderScreen');

/** Below a market: what the customer has, and what they have ordered. */
export const TradeAssetsSection = memo(function TradeAssetsSection({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [page, setPage] = useState(0);
  const orders = useOpenOrders();
  const count = orders.data?.length;
  const { isVerified } = useVerified(null);
  const routes = [
    { key: 'assets', title: t('pro.trade.assets.tab'), testID: TRADE_TABS_TEST_LABELS.BTN_MARKET_ASSETS },
    {
      key: 'openOrders',
      // Unknown is not zero.
      title: count === undefined ? t('pro.history.open_orders.tab') : t('pro.trade.open_orders.tab', { value: count }),
      testID: TRADE_TABS_TEST_LABELS.BTN_OPEN_ORDERS,
    },
  ];
  return (
    <Box>
      <Box flexDirection="row" alignItems="center">
        <Box flex={1}>
          <TabStrip routes={routes} currentIndex={page} onIndexChange={setPage} scrollEnabled />
        </Box>
        <GuardedTouchable
          {...besideTabs}
          onPress={openHistory}
          // Whoever is being verified again still has their orders.
          withKYCGuard={!isVerified}
          testID={TRADE_TABS_TEST_LABELS.BTN_HISTORY}
          accessibilityLabel={t('pro.trade.history.label')}
        >
          <TransactionHistory color={colors.inkPrimary} />
        </GuardedTouchable>
      </Box>
      <Page isOpen={page === 0}>
        <TradeAssetList symbol={symbol} />
      </Page>
      <Page isOpen={page === 1}>
        <OpenOrderTab orders={orders} symbol={symbol} />
      </Page>
    </Box>
  );
});

/** Keeps its state while another page is open, and is out of reach then. */
function Page({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const { height } = useWindowDimensions();
  return (
    <Box minHeight={isOpen ? height / 2 : undefined} style={!isOpen && { display: 'none' }}>
      {children}
    </Box>
  );
}
