/*
 * Cancels one limit order, or all that match a filter, and tells the customer the result. Both are
 * described as money moves that go through useMoneyRequest; their lookUp asks the exchange for
 * open orders and yields GONE when none is left. useCancel adds the snackbar, whose text depends
 * on whether GONE or a real answer came back.
 */
import i18n from 'packages/i18n';
import { type MoneyMove, useMoneyRequest } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import { cancelOrder, cancelOrders, getOpenOrders, type OrderFilter, type RetailLimitOrder } from './api';
import { findOpenOrder } from './findOpenOrder';

/** What the exchange answers nothing of: after a lost answer the orders were found gone, filled perhaps. */
const GONE = { isGone: true };
/**
 * Compares the object itself, so no answer of the exchange can pass for GONE, even with the same
 * fields.
 */
const ifGone = (data: unknown) => (data === GONE ? i18n.t('money.limit_cancel.gone.label') : '');

type OneOrder = Pick<RetailLimitOrder, 'order_id' | 'base_currency' | 'type'>;

const nameOf = (orderId: string) => `limit order ${orderId}`;
/**
 * The name depends on the order of the filter's keys, so equal filters should be built alike.
 */
const nameOfAll = (filter: OrderFilter) => `limit orders ${JSON.stringify(filter)}`;

const cancelOne: MoneyMove<OneOrder, unknown> = {
  ends: ({ order_id }) => nameOf(order_id),
  success: ifGone,
  what: ({ base_currency: currency }) => i18n.t('money.limit_cancel.label', { currency }),
  request: ({ order_id }) => cancelOrder(order_id),
  lookUp: async ({ order_id, base_currency: currency, type }, ask) =>
    (await findOpenOrder(ask, { currency, type }, (order) => order.order_id === order_id)) ? undefined : GONE,
};

const cancelAll: MoneyMove<OrderFilter, unknown> = {
  ends: nameOfAll,
  success: ifGone,
  what: () => i18n.t('money.limit_cancel_all.label'),
  request: cancelOrders,
  lookUp: async (filter, ask) => ((await ask(getOpenOrders(filter))).data.data.length > 0 ? undefined : GONE),
};

/** Cancels from a list of orders, which stays, and shows what has become of them. */
function useCancel<Input>(move: MoneyMove<Input, unknown>, ended: string, text: (input: Input) => string) {
  const { press, isBusy } = useMoneyRequest(move, { isRepeatable: true, ends: [ended] });
  const cancel = async (input: Input) => {
    const outcome = await press(input);
    // The text for GONE comes before the caller's own. Any other outcome shows nothing here and
    // makes cancel return false.
    if (outcome.is === 'done') SnackbarService.show({ description: ifGone(outcome.data) || text(input) });
    return outcome.is === 'done';
  };
  return { cancel, isBusy };
}

/**
 * This id and the order passed to cancel must belong together, as both are turned into the same
 * name.
 */
export const useMutateCancelSingleOpenOrder = (orderId: string) =>
  useCancel(cancelOne, nameOf(orderId), ({ type, base_currency: currency }) =>
    i18n.t(type === 'buy' ? 'trading.open_order.erase_buy.snackbar' : 'trading.open_order.erase_sell.snackbar', {
      currency,
    }),
  );

/** Cancels all open orders that match. */
export const useMutateCancelAllOpenOrder = (filter: OrderFilter) =>
  useCancel(cancelAll, nameOfAll(filter), () => i18n.t('trading.open_order.erase_all.snackbar'));
