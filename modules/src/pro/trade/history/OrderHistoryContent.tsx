/*
 * Lists the orders that fit the 'orders' filter. That one filter goes three ways: into the query,
 * into the predicate that sifts the loaded orders, and into the list as the days its footer names.
 * The switch in the header adds a condition of its own, and a press on a card opens the page of
 * that order.
 */
import { navigationService } from 'packages/navigation';
import { useCallback, useState } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { OpenOrderCard } from '../orders/OpenOrderCard';
import type { SpotOrder } from '../orders/spotOrder';
import { CanceledSwitch } from './CanceledSwitch';
import { useHistoryFilter } from './filters';
import { HistoryList } from './HistoryList';
import { matchesOrder } from './matches';
import { OrderStatus } from './OrderStatus';
import { useQueryOrderHistory } from './queries';
import { ORDER_HISTORY_TEST_LABELS } from './testIds';
import { useMatching } from './useMatching';
import { currentDays } from './window';

const idOf = ({ order_id }: SpotOrder) => order_id;

/** What has become of the customer's orders. */
export function OrderHistoryContent() {
  const filter = useHistoryFilter('orders');
  // Lives here and not in the filter, so it is off again whenever this component mounts anew.
  const [isCanceledHidden, setIsCanceledHidden] = useState(false);
  // Stays the same function until the filter or the switch changes, so whatever compares it by
  // reference sees a new one just then.
  const matches = useCallback(
    (order: SpotOrder) => matchesOrder(order, filter, isCanceledHidden),
    [filter, isCanceledHidden],
  );
  const orders = useMatching(useQueryOrderHistory(filter), matches);

  const renderOrder = ({ item: order, index }: ListRenderItemInfo<SpotOrder>) => (
    <OpenOrderCard
      order={order}
      index={index}
      isOrderHistory
      status={<OrderStatus of={order} />}
      testID={ORDER_HISTORY_TEST_LABELS.LIST_ORDERHISTORY.replace('$index', String(index))}
      onPress={() => {
        // Worked out at the press and not while rendering, so the days are those that hold at that
        // moment. They travel as milliseconds, since a Date is not serializable as a navigation
        // param.
        const { startDate, endDate } = currentDays(filter);
        void navigationService.push('ProOrderDetailScreen', {
          orderId: order.order_id,
          symbol: order.symbol,
          timeStart: startDate.getTime(),
          timeEnd: endDate.getTime(),
        });
      }}
    />
  );

  return (
    <HistoryList
      of={orders}
      days={filter}
      renderItem={renderOrder}
      keyExtractor={idOf}
      header={
        <CanceledSwitch
          isHidden={isCanceledHidden}
          onChange={setIsCanceledHidden}
          onPressFilter={() => void navigationService.push('OrderHistoryFilterScreen')}
        />
      }
    />
  );
}
