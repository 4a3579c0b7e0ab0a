import { navigationService } from 'packages/navigation';
import { useFetch, useMoneyRequest } from 'packages/network';
import { bn } from 'packages/utils/bn';
import { createOrder, editOrder, getOpenOrders, type LimitOrderSide, type RetailLimitOrder } from './api';
import { findOpenOrder } from './findOpenOrder';

export type OrderToPlace = {
  side: LimitOrderSide;
  currencyGroup: string;
  amount: string;
  /** "IDR" or the coin: what `amount` counts. */
  amountCurrency: string;
  targetPrice: string;
  /** Of an open order that is changed. */
  orderId?: string;
};

const isAsWanted = (order: RetailLimitOrder, { amount, amountCurrency, targetPrice }: OrderToPlace) => {
  const amounts =
    amountCurrency === 'IDR' ? [order.quote_amount_with_tax, order.quote_amount_without_tax] : [order.base_amount];
  return bn(order.target_price).eq(targetPrice) && amounts.some((known) => bn(known).eq(amount));
};

/** Places a limit order, or changes an open one. After a lost answer it is looked for among the open orders. */
export function useMutateOrder() {
  const look = useFetch(getOpenOrders);
  return useMoneyRequest(async (order: OrderToPlace) => {
    const { side, currencyGroup, amount, amountCurrency, targetPrice, orderId } = order;
    const filter = { currency: currencyGroup, type: side };
    const latest = orderId ? undefined : (await look(filter)).data.data[0];
    return {
      request: orderId
        ? editOrder({ orderId, amount, amountCurrency, targetPrice })
        : createOrder({ amount, amountCurrency, base: currencyGroup, quote: 'IDR', side, targetPrice }),
      lookUp: (ask) =>
        findOpenOrder(ask, filter, (found) => {
          const isThis = orderId ? found.order_id === orderId : !latest || found.created_at > latest.created_at;
          return isThis && isAsWanted(found, order);
        }),
      // Orders to buy are listed with the rupiah that they hold.
      showList: () =>
        navigationService.resetWithHomeScreen('OpenOrderDetailScreen', {
          currencyGroup: side === 'buy' ? 'IDR' : currencyGroup,
        }),
    };
  });
}
