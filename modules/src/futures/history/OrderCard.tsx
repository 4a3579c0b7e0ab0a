/*
 * Draws one order of the history as a pressable row with its status. A press pushes the detail
 * screen and hands it the whole order, and memo spares the row a new render while its order object
 * stays the same.
 */
import type { PerpsOrder } from 'modules/pro/core/public';
import { OrderStatus } from 'modules/pro/trade/history/public';
import { navigationService } from 'packages/navigation';
import { TouchableHighlight } from 'packages/tessel-ui';
import { memo } from 'react';
import { OrderRow } from '../trading/orders/OrderRow';

/** An order, and what has become of it. */
export const OrderCard = memo(function OrderCard({ order }: { order: PerpsOrder }) {
  return (
    <TouchableHighlight
      borderRadius="none"
      testID="row-futures-order"
      onPress={() => void navigationService.push('PerpsHistoryOrderDetailScreen', { data: order })}
    >
      <OrderRow order={order}>
        <OrderStatus of={order} />
      </OrderRow>
    </TouchableHighlight>
  );
});
