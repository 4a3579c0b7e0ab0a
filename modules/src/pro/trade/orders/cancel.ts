/*
 * Cancels one open spot order, or all of them, and tells the customer what came of it. Each move
 * holds the request, its wording and a look-up that reads the open orders again; `useCancel` hands
 * the move to `useMoneyRequest` and shows a popup once the outcome is done. `GONE` travels from a
 * look-up to that popup, so an order that was merely found missing is not reported as canceled.
 */
import { ProPopupService } from 'modules/pro/core/public';
import i18n from 'packages/i18n';
import { type MoneyMove, useMoneyRequest } from 'packages/network';
import { getOpenOrders, postCancelAllOrders, postCancelOrder } from './api';
import type { SpotOrder } from './spotOrder';

/** What the exchange answers nothing of: after a lost answer the orders were found gone, filled perhaps. */
const GONE = { isGone: true };
/**
 * Compared by identity: a copy of `GONE` would be taken for an ordinary answer.
 */
const ifGone = (data: unknown) => (data === GONE ? i18n.t('money.pro_cancel.gone.label') : '');

type OneOrder = Pick<SpotOrder, 'order_id' | 'symbol'>;

const nameOf = ({ order_id }: OneOrder) => `order ${order_id}`;
const ALL = 'all spot orders';

const cancelOne: MoneyMove<OneOrder, unknown> = {
  ends: nameOf,
  success: ifGone,
  what: ({ symbol }) => i18n.t('money.pro_cancel.label', { market: symbol.replace('-', '/') }),
  request: ({ order_id, symbol }) => postCancelOrder({ order_id, symbol }),
  lookUp: async ({ order_id }, ask) => {
    const { orders } = (await ask(getOpenOrders())).data.data;
    // An order that is still listed proves nothing, hence undefined; only its absence settles the
    // matter.
    return orders.some((order) => order.order_id === order_id) ? undefined : GONE;
  },
};

const cancelAll: MoneyMove<void, unknown> = {
  ends: () => ALL,
  success: ifGone,
  what: () => i18n.t('money.pro_cancel_all.label'),
  request: postCancelAllOrders,
  lookUp: async (_, ask) => ((await ask(getOpenOrders())).data.data.orders.length > 0 ? undefined : GONE),
};

/** Cancels from a list of orders, which stays, and is read again whatever came of it. */
function useCancel<Input>(move: MoneyMove<Input, unknown>, ended: string, text: string) {
  const { press, isBusy } = useMoneyRequest(move, { isRepeatable: true, ends: [ended] });
  const cancel = async (input: Input) => {
    const outcome = await press(input);
    // Any other outcome, such as a refusal, shows no popup from here.
    if (outcome.is !== 'done') return;
    const gone = ifGone(outcome.data);
    ProPopupService.show(gone ? { text: gone } : { text: i18n.t(text), iconType: 'check' });
  };
  return { cancel, isBusy };
}

export const useMutateCancelOrder = (order: OneOrder) =>
  useCancel(cancelOne, nameOf(order), 'pro.order_canceled.success');

/** Those on all markets. */
export const useMutateCancelAllOrders = () => useCancel(cancelAll, ALL, 'pro.history.open_orders.all_canceled.success');
