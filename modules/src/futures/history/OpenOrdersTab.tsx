/*
 * Lists the open futures orders, narrowed by a quick filter in the header. The query's orders are
 * grouped and then filtered by kind, and the combined result drives both the rows and the loading
 * and empty states.
 */
import { groupAndMapOrders, type PerpsOrder, useOpenPerpsOrders } from 'modules/pro/core/public';
import { HistoryListLoader, QuickFilter } from 'modules/pro/trade/history/public';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { combineQueries } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { useState } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { isOfKind, type OrderKind, orderKinds } from '../trading/orders/kinds';
import { CancelAllPerpsOrders } from '../trading/positions/CancelAllPerpsOrders';
import { EmptyPerpsOrdersList } from '../trading/positions/EmptyPerpsOrdersList';
import { PerpsOpenOrderCard } from '../trading/positions/PerpsOpenOrderCard';

/**
 * Defined outside the component, like idOf, so the list receives the same function at every
 * render.
 */
const renderOrder = ({ item }: ListRenderItemInfo<PerpsOrder>) => <PerpsOpenOrderCard order={item} />;
const idOf = ({ order_id }: PerpsOrder) => order_id;

/** The customer's futures orders that still wait. */
export function OpenOrdersTab() {
  const [kind, setKind] = useState<OrderKind>('ALL');
  // Kept beside the filtered list because the button that cancels all orders takes these, whatever
  // kind is chosen; it gets an empty array while there is no data.
  const all = useOpenPerpsOrders();
  // Grouping comes first, so the kind is compared with the type that groupAndMapOrders returns.
  const orders = combineQueries([all], (known) => groupAndMapOrders(known).filter(({ type }) => isOfKind(kind, type)));
  return (
    <StyledFlatList
      data={orders.data}
      renderItem={renderOrder}
      keyExtractor={idOf}
      ListHeaderComponent={
        <Box flexDirection="row" alignItems="center" gap="xs" pl="m" pr="xs" minHeight={56}>
          <Box flex={1}>
            <QuickFilter filterList={orderKinds} activeQuickFilter={kind} onPressQuickFilter={setKind} />
          </Box>
          <CancelAllPerpsOrders orders={all.data ?? []} />
        </Box>
      }
      {...useListOf(orders, {
        loading: <HistoryListLoader />,
        empty: <EmptyPerpsOrdersList type="openOrders" kind={kind} showTradePrompt={false} />,
      })}
    />
  );
}
