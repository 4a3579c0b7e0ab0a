import { groupAndMapOrders, type PerpsOrder, useOpenPerpsOrders } from 'modules/pro/core/public';
import { EmptyList, HistoryListLoader, QuickFilter } from 'modules/pro/trade/history/public';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { combineQueries } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { useState } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { isOfKind, type OrderKind, orderKinds } from './kinds';
import { OrderCard } from './OrderCard';

const renderOrder = ({ item }: ListRenderItemInfo<PerpsOrder>) => <OrderCard order={item} />;
const idOf = ({ order_id }: PerpsOrder) => order_id;

const noneOf: Record<OrderKind, string> = {
  ALL: 'pro.trade.no_open_order.title',
  ORDERS: 'pro.trade.no_limit_order.title',
  TRIGGERS: 'pro.trade.no_trigger_order.title',
};

/** The customer's futures orders that still wait. */
export function OpenOrdersTab() {
  const [kind, setKind] = useState<OrderKind>('ALL');
  const orders = combineQueries([useOpenPerpsOrders()], (all) =>
    groupAndMapOrders(all).filter(({ type }) => isOfKind(kind, type)),
  );
  return (
    <StyledFlatList
      data={orders.data}
      renderItem={renderOrder}
      keyExtractor={idOf}
      ListHeaderComponent={
        <Box px="m" py="xs">
          <QuickFilter
            filterList={orderKinds}
            activeQuickFilter={kind}
            onPressQuickFilter={(id) => setKind(id as OrderKind)}
          />
        </Box>
      }
      {...useListOf(orders, { loading: <HistoryListLoader />, empty: <EmptyList title={noneOf[kind]} /> })}
    />
  );
}
