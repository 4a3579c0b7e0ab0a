/*
 * Lists past futures orders, narrowed in two stages. The filter kept under 'perpsOrders', which
 * the filter screen edits, goes into the request; the switch for canceled orders and the kind then
 * pick among the orders that came back. These last two are state of this component, so they start
 * afresh when it is mounted again.
 */
import { K_PERPS_CANCELED_ORDER_STATUS, K_PERPS_PLACED_ORDER_STATUS, type PerpsOrder } from 'modules/pro/core/public';
import {
  CanceledSwitch,
  HistoryList,
  QuickFilter,
  useHistoryFilter,
  useMatching,
  widening,
} from 'modules/pro/trade/history/public';
import { navigationService } from 'packages/navigation';
import { Box } from 'packages/tessel-ui';
import { useCallback, useState } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { isOfKind, type OrderKind, orderKinds } from '../trading/orders/kinds';
import { NoRecords } from './NoRecords';
import { OrderCard } from './OrderCard';
import { useOrderHistory } from './queries';

const renderOrder = ({ item }: ListRenderItemInfo<PerpsOrder>) => <OrderCard order={item} />;
const idOf = ({ order_id }: PerpsOrder) => order_id;

/** What has become of the customer's futures orders. */
export function OrderHistoryTab() {
  const filter = useHistoryFilter('perpsOrders');
  const [isCanceledHidden, setIsCanceledHidden] = useState(false);
  const [kind, setKind] = useState<OrderKind>('ALL');
  // Orders with the placed status are left out whatever is chosen, and canceled ones only while
  // the switch hides them. The function changes only with the two choices, so other renders give
  // useMatching the same one.
  const matches = useCallback(
    ({ status, type }: PerpsOrder) =>
      status !== K_PERPS_PLACED_ORDER_STATUS &&
      !(isCanceledHidden && status === K_PERPS_CANCELED_ORDER_STATUS) &&
      isOfKind(kind, type),
    [isCanceledHidden, kind],
  );
  const orders = useMatching(useOrderHistory(filter), matches);
  return (
    <HistoryList
      of={orders}
      days={filter}
      empty={<NoRecords of={filter} widen={widening('perpsOrders')} />}
      renderItem={renderOrder}
      keyExtractor={idOf}
      header={
        <>
          <CanceledSwitch
            isHidden={isCanceledHidden}
            onChange={setIsCanceledHidden}
            onPressFilter={() =>
              void navigationService.push('PerpsHistoryFilterScreen', { type: 'ORDER', enableOrderStatusFilter: true })
            }
          />
          <Box px="m" pb="xs">
            <QuickFilter filterList={orderKinds} activeQuickFilter={kind} onPressQuickFilter={setKind} />
          </Box>
        </>
      }
    />
  );
}
