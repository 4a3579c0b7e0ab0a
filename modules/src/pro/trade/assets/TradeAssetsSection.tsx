/*
 * Holds the two tabs below a market, assets and open orders, with a history button beside them.
 * The chosen tab and the order filter are kept here, above both pages, so changing tabs doesn't
 * lose them. The open orders are read once here: their number goes into the tab's title, and the
 * same result goes down to the list. The asset page is only hidden when it isn't chosen, so it
 * stays mounted.
 */
import { GuardedTouchable } from 'modules/identity/public';
import { useVerified } from 'packages/account/useVerified';
import { useTranslation } from 'packages/i18n';
import { TransactionHistory } from 'packages/icons/TransactionHistory';
import { navigationService } from 'packages/navigation';
import { DrawnAhead } from 'packages/platform/rest';
import { Box, useTheme } from 'packages/tessel-ui';
import { TabStrip } from 'packages/tessel-ui/tabs/TabStrip';
import { memo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { OpenOrderTab } from '../orders/OpenOrderTab';
import { useOpenOrders } from '../orders/useOpenOrders';
import { besideTabs } from '../page/besideTabs';
import { TRADE_TABS_TEST_LABELS } from '../testIds';
import { TradeAssetList } from './TradeAssetList';

/**
 * Needs nothing from the component, so it stands outside and is the same function at each render.
 */
const openHistory = () => void navigationService.push('OrderScreen');

/** Below a market: what the customer has, and what they have ordered. */
export const TradeAssetsSection = memo(function TradeAssetsSection({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Half of this is the least height of the pages: on a window 800 high they take up 400 even with
  // a single row.
  const { height } = useWindowDimensions();
  // An index into `routes`. The pages below compare it with 0 and 1, so a change in the order of
  // the routes must be made there too.
  const [page, setPage] = useState(0);
  const [isAll, setIsAll] = useState(true);
  const orders = useOpenOrders();
  // Undefined until the orders are there; an empty list gives a real 0, which the title then
  // shows.
  const count = orders.data?.length;
  const { isVerified } = useVerified(null);
  const routes = [
    { key: 'assets', title: t('pro.trade.assets.tab'), testID: TRADE_TABS_TEST_LABELS.BTN_MARKET_ASSETS },
    {
      key: 'openOrders',
      // A number that isn't known yet must not read as 0.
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
      {/* Whoever changes to a short list stays where they are. */}
      <Box minHeight={height / 2}>
        <Box style={page !== 0 && { display: 'none' }}>
          <TradeAssetList symbol={symbol} />
        </Box>
        <DrawnAhead isInView={page === 1}>
          <OpenOrderTab orders={orders} symbol={symbol} isAll={isAll} setIsAll={setIsAll} />
        </DrawnAhead>
      </Box>
    </Box>
  );
});
