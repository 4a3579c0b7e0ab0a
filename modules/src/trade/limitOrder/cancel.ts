import { useTranslation } from 'packages/i18n';
import { type Ask, type FetchConfig, useMoneyRequest } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import { cancelOrder, cancelOrders, getOpenOrders, type OrderFilter, type RetailLimitOrder } from './api';
import { findOpenOrder } from './findOpenOrder';

/** What the exchange answers nothing of: after a lost answer the orders were found gone, filled perhaps. */
const GONE = { isGone: true };

/** Cancels from a list of orders, which stays, and shows what has become of them. */
function useCancel<Input>({
  request,
  isOpen,
  text,
}: {
  request: (input: Input) => FetchConfig;
  isOpen: (input: Input, ask: Ask) => Promise<boolean>;
  text: (input: Input) => string;
}) {
  const { press, isBusy } = useMoneyRequest(
    (input: Input) => ({
      request: request(input),
      lookUp: async (ask) => ((await isOpen(input, ask)) ? undefined : GONE),
      showList: async () => {},
    }),
    { isRepeatable: true },
  );
  const cancel = async (input: Input) => {
    const outcome = await press(input);
    if (outcome.is === 'done' && outcome.data !== GONE) SnackbarService.show({ description: text(input) });
    return outcome.is === 'done';
  };
  return { cancel, isBusy };
}

export function useMutateCancelSingleOpenOrder() {
  const { t } = useTranslation();
  return useCancel<Pick<RetailLimitOrder, 'order_id' | 'base_currency' | 'type'>>({
    request: ({ order_id }) => cancelOrder(order_id),
    isOpen: async ({ order_id, base_currency: currency, type }, ask) =>
      (await findOpenOrder(ask, { currency, type }, (order) => order.order_id === order_id)) !== undefined,
    text: ({ type, base_currency: currency }) =>
      t(type === 'buy' ? 'trading.open_order.erase_buy.snackbar' : 'trading.open_order.erase_sell.snackbar', {
        currency,
      }),
  });
}

/** Cancels all open orders that match. */
export function useMutateCancelAllOpenOrder() {
  const { t } = useTranslation();
  return useCancel<OrderFilter>({
    request: cancelOrders,
    isOpen: async (filter, ask) => (await ask(getOpenOrders(filter))).data.data.length > 0,
    text: () => t('trading.open_order.erase_all.snackbar'),
  });
}
