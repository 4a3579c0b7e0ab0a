/*
 * Joins the order card to the cancel request, so that each row calls the hook with its own order
 * and shows its own busy state.
 */
import { type ComponentProps, memo } from 'react';
import { useMutateCancelOrder } from './cancel';
import { OpenOrderCard } from './OpenOrderCard';

/** An open order that can be canceled. */
export const OpenOrderItem = memo(function OpenOrderItem({
  order,
  ...props
}: Pick<ComponentProps<typeof OpenOrderCard>, 'order' | 'index' | 'onPress'>) {
  const { cancel, isBusy } = useMutateCancelOrder(order);
  return <OpenOrderCard order={order} isCancelling={isBusy} onPressCancel={() => void cancel(order)} {...props} />;
});
