/*
 * Holds which of three pages is in view and which kind of order is chosen, and draws the tab bar
 * with the matching page beneath. Open orders are fetched here, since the bar, the button to
 * cancel all and the orders page need them. Positions are read lower down for the bar, so that
 * price changes don't redraw this whole part. Confirming a limit close on the positions page moves
 * the customer to the orders page.
 */
import { useOpenPerpsOrders, useOpenPerpsPositions } from 'modules/pro/core/public';
import { besideTabs } from 'modules/pro/trade/page/public';
import { useTranslation } from 'packages/i18n';
import { TransactionHistory } from 'packages/icons/TransactionHistory';
import { navigationService } from 'packages/navigation';
import { DrawnAhead } from 'packages/platform/rest';
import { Box, useTheme } from 'packages/tessel-ui';
import { TabStrip } from 'packages/tessel-ui/tabs/TabStrip';
import { memo, useCallback, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { PerpsGuardedTouchableItem } from '../../guard/PerpsGuardedTouchableItem';
import type { OrderKind } from '../orders/kinds';
import { CancelAllPerpsOrders } from './CancelAllPerpsOrders';
import { MarginTab } from './MarginTab';
import { OpenOrdersTab } from './OpenOrdersTab';
import { PositionsTab } from './PositionsTab';
import { ShowAllSwitch, useShowsAll } from './ShowAllSwitch';

/**
 * Indexes into the routes of the bar below, where positions come first as 0. Reordering those
 * routes means changing these as well.
 */
const [ORDERS, MARGIN] = [1, 2];

/** Below a futures market: what the customer holds, what they have ordered, and the margin behind it. */
export const PerpsOrderTabs = memo(function PerpsOrderTabs({ symbol }: { symbol: string }) {
  const { height } = useWindowDimensions();
  const [page, setPage] = useState(0);
  // Kept here and not in the orders tab, because the button to cancel all depends on it too.
  const [kind, setKind] = useState<OrderKind>('ALL');
  const { data, isError, errorUpdateCount, refetch } = useOpenPerpsOrders();
  // The same object is handed on until one of the four fields changes. A new one on each render
  // would defeat the memo around OpenOrdersTab.
  const orders = useMemo(
    () => ({ data, isError, errorUpdateCount, refetch }),
    [data, isError, errorUpdateCount, refetch],
  );
  const isAll = useShowsAll();
  const showOrders = useCallback(() => setPage(ORDERS), []);
  // Positions and margin are mounted only while their page is chosen, whereas the orders tab stays
  // in the tree and is told whether it is in view. Cancelling all gets the unfiltered orders, so
  // it is offered only when no filter by market or kind is set. Otherwise it would reach orders
  // the customer doesn't see.
  return (
    <Box>
      <Counts page={page} setPage={setPage} orders={data?.length} />
      {/* Whoever changes to a short list stays where they are. */}
      <Box minHeight={height / 2}>
        {page !== MARGIN && (
          <ShowAllSwitch>
            <DrawnAhead isInView={page === ORDERS}>
              {isAll && kind === 'ALL' && data && <CancelAllPerpsOrders orders={data} />}
            </DrawnAhead>
          </ShowAllSwitch>
        )}
        {page === 0 && <PositionsTab symbol={symbol} onConfirmLimitClose={showOrders} />}
        <DrawnAhead isInView={page === ORDERS}>
          <OpenOrdersTab orders={orders} symbol={symbol} isAll={isAll} kind={kind} setKind={setKind} />
        </DrawnAhead>
        {page === MARGIN && <MarginTab />}
      </Box>
    </Box>
  );
});

/** Positions change with each price, their number hardly ever. */
function Counts(props: Omit<BarProps, 'positions'>) {
  // Only the length is passed on. If three positions get new prices, this function runs again, but
  // the number is still 3 and the memoized bar skips its render.
  return <Bar {...props} positions={useOpenPerpsPositions().data?.length} />;
}

type BarProps = {
  page: number;
  setPage: (page: number) => void;
  positions: number | undefined;
  orders: number | undefined;
};

const openHistory = () => void navigationService.push('PerpsHistoryScreen');

/**
 * The memo works because the props are plain numbers and a state setter, which keeps its identity.
 * An object or an inline function among them would undo it.
 */
const Bar = memo(function Bar({ page, setPage, positions, orders }: BarProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // A number that isn't known yet must not read as 0.
  const counted = (key: string, count: number | undefined) =>
    count === undefined ? t(`pro.futures.${key}.tab`) : t(`pro.futures.${key}.tab.label`, { value: count });
  // The order is the numbering of the pages, since the strip reports an index that goes straight
  // to setPage. For orders, an unknown count uses the key 'pro.futures.open_orders.tab', and a
  // count of 0 uses 'pro.futures.open_orders.tab.label' with the value 0.
  const routes = [
    { key: 'position', title: counted('positions', positions), testID: 'btn-tab-position' },
    { key: 'openOrder', title: counted('open_orders', orders), testID: 'btn-tab-openorder' },
    { key: 'margin', title: t('pro.futures.margin.tab.label'), testID: 'btn-tab-margin' },
  ];
  return (
    <Box flexDirection="row" alignItems="center">
      <Box flex={1}>
        <TabStrip routes={routes} currentIndex={page} onIndexChange={setPage} scrollEnabled />
      </Box>
      <PerpsGuardedTouchableItem
        {...besideTabs}
        onPress={openHistory}
        isForOwn
        testID="btn-history-order"
        accessibilityLabel={t('pro.trade.history.label')}
      >
        <TransactionHistory color={colors.inkPrimary} />
      </PerpsGuardedTouchableItem>
    </Box>
  );
});
