import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { navigationService } from 'packages/navigation';
import { useCallback, useMemo, useState } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { OpenOrderCard } from '../orders/OpenOrderCard';
import type { SpotOrder } from '../orders/spotOrder';
import { CanceledSwitch } from './CanceledSwitch';
import { EmptyList } from './EmptyList';
import { useHistoryFilter } from './filters';
import { HistoryFooter } from './HistoryFooter';
import { HistoryListLoader } from './HistoryListLoader';
import { matchesOrder } from './matches';
import { OrderStatus } from './OrderStatus';
import { useQueryOrderHistory, wantedBy } from './queries';
import { ORDER_HISTORY_TEST_LABELS } from './testIds';
import { useMatching } from './useMatching';

const idOf = ({ order_id }: SpotOrder) => order_id;

/** What has become of the customer's orders. */
export function OrderHistoryContent() {
  const filter = useHistoryFilter('orders');
  const [isCanceledHidden, setIsCanceledHidden] = useState(false);
  const wanted = useMemo(() => wantedBy(filter), [filter]);
  const matches = useCallback(
    (order: SpotOrder) => matchesOrder(order, filter, isCanceledHidden),
    [filter, isCanceledHidden],
  );
  const orders = useMatching(useQueryOrderHistory(wanted), matches);

  const renderOrder = ({ item: order, index }: ListRenderItemInfo<SpotOrder>) => (
    <OpenOrderCard
      order={order}
      index={index}
      isOrderHistory
      status={<OrderStatus status={order.status} />}
      testID={ORDER_HISTORY_TEST_LABELS.LIST_ORDERHISTORY.replace('$index', String(index))}
      onPress={() =>
        void navigationService.push('ProOrderDetailScreen', {
          orderId: order.order_id,
          symbol: order.symbol,
          timeStart: wanted.t_start,
          timeEnd: wanted.t_end,
        })
      }
    />
  );
  const list = useListOf(orders, { loading: <HistoryListLoader />, empty: <EmptyList /> });

  return (
    <StyledFlatList
      data={orders.data}
      renderItem={renderOrder}
      keyExtractor={idOf}
      {...list}
      ListHeaderComponent={
        <CanceledSwitch
          isHidden={isCanceledHidden}
          onChange={setIsCanceledHidden}
          onPressFilter={() => void navigationService.push('OrderHistoryFilterScreen')}
        />
      }
      ListFooterComponent={
        <HistoryFooter of={filter} isShown={Boolean(orders.data?.length)} next={list.ListFooterComponent} />
      }
    />
  );
}
