/*
 * Lays out the futures wallet as one scrolling list, whose header holds the figures, the actions
 * and the picker, and whose rows are open positions or open orders. Which list shows is local
 * state: it starts from the route's mode and changes by the picker, by a mode asked for later, or
 * when a limit close is confirmed on a position. Both queries run whichever list shows, as the
 * picker counts both. The filter by kind narrows only the rows; the count and the cancel button
 * still get all open orders.
 */
import { InAppAnnouncementList } from 'modules/announcements/public';
import { PerpsFeatureControl } from 'modules/pro/core/live/public';
import {
  K_TRACKING_PAGE_VIEW_WALLET_OPEN_ORDERS_PERPS,
  K_TRACKING_PAGE_VIEW_WALLET_POSITIONS_PERPS,
  K_TRACKING_PAGE_VIEW_WALLET_PRO_FUTURES,
} from 'modules/pro/core/pageViews/public';
import {
  groupAndMapOrders,
  K_APP_ANNOUNCEMENT_PRO_WALLET_SCREEN,
  K_PERPS_WALLET_OPEN_ORDER_MODE,
  K_PERPS_WALLET_OPEN_POSITION_MODE,
  type PerpsOrder,
  type PerpsPosition,
  useOpenPerpsOrders,
  useOpenPerpsPositions,
  usePerpsStore,
} from 'modules/pro/core/public';
import { Black, UnderBlack, useWalletMode } from 'modules/pro/shared/wallet/public';
import { QuickFilter } from 'modules/pro/trade/history/public';
import { useBalanceObfuscation } from 'modules/shared/amount/balanceHiding';
import { SegmentedControl } from 'modules/shared/controls/SegmentedControl';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { memo, useCallback, useEffect, useMemo, useState } from 'react';
import { PerpsKYCNudger } from '../guard/PerpsKYCNudger';
import { PerpsLiquidationAlertBanner } from '../margin/PerpsLiquidationAlertBanner';
import { openMarginDetails } from '../margin/PerpsMarginDetailBottomSheet';
import { isOfKind, type OrderKind, orderKinds } from '../trading/orders/kinds';
import { CancelAllPerpsOrders } from '../trading/positions/CancelAllPerpsOrders';
import { EmptyPerpsOrdersList } from '../trading/positions/EmptyPerpsOrdersList';
import { PerpsOpenOrderCard } from '../trading/positions/PerpsOpenOrderCard';
import { PerpsOpenPositionItem } from '../trading/positions/PerpsOpenPositionItem';
import { PerpsAssetValue } from './PerpsAssetValue';
import { PerpsRealizedPnLSection } from './PerpsRealizedPnLSection';
import { PerpsWalletActionButton } from './PerpsWalletActionButton';

/** The futures wallet: what it is worth, what is at stake, and what waits. */
export const PerpsWalletScene = () => (
  <PerpsFeatureControl color="inkPrimary">
    <PerpsWallet />
  </PerpsFeatureControl>
);

/**
 * The place in this array is the value of the list state. POSITIONS, ORDERS and the options of
 * ListPicker follow the same order, so they can only be rearranged together.
 */
const lists = [
  { id: 'positions', event: K_TRACKING_PAGE_VIEW_WALLET_POSITIONS_PERPS },
  { id: 'openOrders', event: K_TRACKING_PAGE_VIEW_WALLET_OPEN_ORDERS_PERPS },
] as const;
const [POSITIONS, ORDERS] = [0, 1];

function PerpsWallet() {
  const { route } = useCommonProps<'ProWalletScreen'>();
  const { mode, showMarginDetail = false } = route.params ?? {};
  const { logEvent } = useTracking();
  // The initial value counts on the first render only; later modes come in through useWalletMode.
  // Without a mode, or with another one, positions show.
  const [list, choose] = useState(mode === K_PERPS_WALLET_OPEN_ORDER_MODE ? ORDERS : POSITIONS);
  // Kept stable because renderRow depends on it. A new function on each render would renew
  // renderRow as well.
  const showOrders = useCallback(() => choose(ORDERS), []);
  const [kind, setKind] = useState<OrderKind>('ALL');
  // There is no else: a mode that is neither of the two leaves the customer's choice alone.
  useWalletMode(mode, (wanted) => {
    if (wanted === K_PERPS_WALLET_OPEN_ORDER_MODE) choose(ORDERS);
    if (wanted === K_PERPS_WALLET_OPEN_POSITION_MODE) choose(POSITIONS);
  });
  // Tied to the parameter, so renders that come from new prices don't open the sheet again.
  useEffect(() => {
    if (showMarginDetail) openMarginDetails();
  }, [showMarginDetail]);
  useViewEvent(K_TRACKING_PAGE_VIEW_WALLET_PRO_FUTURES, null, false);
  const { id: type, event } = lists[list]!;
  // Logs the list shown at the start and then each switch. Choosing the list that is already shown
  // changes no dependency and logs nothing.
  useEffect(() => logEvent(event), [logEvent, event]);

  const positions = useOpenPerpsPositions();
  const orders = useOpenPerpsOrders();
  // Taken out so that the memo below depends on the data and not on the query object around it.
  const { data } = orders;
  // Missing data stays undefined and doesn't become an empty array, so that loading can be told
  // from having no orders. Orders are grouped first, and the kind is then matched against the
  // grouped result.
  const shownOrders = useMemo(
    () => data && groupAndMapOrders(data).filter((order) => isOfKind(kind, order.type)),
    [data, kind],
  );
  // Only the data is replaced. The rest of the query goes along, so useListOf sees the state of
  // the list that is shown.
  const shown = list === POSITIONS ? positions : { ...orders, data: shownOrders };
  // These props are spread after data, keyExtractor and renderItem and may override them, but come
  // before the header and the container style, which therefore hold.
  const rows = useListOf(shown, { empty: <EmptyPerpsOrdersList type={type} kind={kind} /> });
  const { isObfuscated } = useBalanceObfuscation();
  // Having an order_id is what marks a row as an order, here and in keyExtractor. A row without
  // one is drawn as a position and keyed by its symbol.
  const renderRow = useCallback(
    ({ item }: { item: PerpsPosition | PerpsOrder }) =>
      'order_id' in item ? (
        <PerpsOpenOrderCard order={item} isHidden={isObfuscated} />
      ) : (
        <PerpsOpenPositionItem position={item} isHidden={isObfuscated} onConfirmLimitClose={showOrders} />
      ),
    [showOrders, isObfuscated],
  );
  return (
    <Box flex={1}>
      <PerpsKYCNudger forceDark />
      <PerpsLiquidationAlertBanner forceDark />
      <UnderBlack>
        {(paper) => (
          <StyledFlatList<PerpsPosition | PerpsOrder>
            data={shown.data}
            keyExtractor={(row) => ('order_id' in row ? row.order_id : row.symbol)}
            renderItem={renderRow}
            {...rows}
            ListHeaderComponent={
              <>
                <Head />
                <Box px="m" pt="m" pb="xs">
                  <ListPicker
                    list={list}
                    choose={choose}
                    positions={positions.data?.length}
                    orders={orders.data?.length}
                  />
                </Box>
                {list === ORDERS && (
                  <Box flexDirection="row" alignItems="center" gap="xs" px="m" pb="xs">
                    <Box flex={1}>
                      <QuickFilter filterList={orderKinds} activeQuickFilter={kind} onPressQuickFilter={setKind} />
                    </Box>
                    <CancelAllPerpsOrders orders={orders.data ?? []} />
                  </Box>
                )}
              </>
            }
            contentContainerStyle={paper}
          />
        )}
      </UnderBlack>
    </Box>
  );
}

/** Positions change with each price; what stands above them has figures of its own. */
const Head = memo(function Head() {
  // The section makes its query when it is mounted, so without a futures login no trade history is
  // asked for.
  const isLoggedInPerps = usePerpsStore(({ auth }) => auth.isLoggedInPerps);
  return (
    <>
      <Black>
        <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_PRO_WALLET_SCREEN} />
        <PerpsAssetValue />
        {isLoggedInPerps && <PerpsRealizedPnLSection />}
      </Black>
      <PerpsWalletActionButton />
    </>
  );
});

type PickerProps = { list: number; choose: (list: number) => void; positions?: number; orders?: number };

/**
 * Gets only numbers and a state setter, so new prices that leave both counts as they are don't
 * draw it again.
 */
const ListPicker = memo(function ListPicker({ list, choose, positions, orders }: PickerProps) {
  const { t } = useTranslation();
  // A number that isn't known yet must not read as 0.
  const counted = (key: string, value?: number) =>
    value === undefined ? t(`pro.futures.${key}.tab`) : t(`pro.futures.${key}.tab.label`, { value });
  // The control reports an index, not an id, and that index goes straight into the list state.
  return (
    <SegmentedControl
      options={[
        { id: 'positions', label: counted('positions', positions), testID: 'btn-positions' },
        { id: 'openOrders', label: counted('open_orders', orders), testID: 'btn-open' },
      ]}
      selectedIndex={list}
      onChange={choose}
    />
  );
});
