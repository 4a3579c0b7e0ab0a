/*
 * Cancels one futures order, or all orders of the given markets, as money requests whose result
 * can be looked up when the answer is lost. Each hook sends its moves, refreshes when done and
 * passes the outcome to `tell`.
 */
import {
  getPerpsOpenOrders,
  K_LIMIT_OPEN_ORDER,
  type PerpsOrder,
  ProPopupService,
  postCancelAllPerpsOrders,
  postCancelPerpsOrder,
} from 'modules/pro/core/public';
import i18n from 'packages/i18n';
import { type MoneyMove, type MoneyOutcome, useMoneyRequest, useMoneySteps } from 'packages/network';
import { useRefreshSoon } from '../orders/useRefreshSoon';

/** After a lost answer the orders were found gone, filled perhaps. */
const GONE = { isGone: true };

type OneOrder = Pick<PerpsOrder, 'order_id' | 'symbol'>;

const cancelOne: MoneyMove<OneOrder, unknown> = {
  what: ({ symbol: market }) => i18n.t('money.pro_cancel.label', { market }),
  request: ({ order_id }) => postCancelPerpsOrder(order_id),
  // The order counts as gone when the list of its market no longer holds it. The list is limited,
  // so an order beyond `K_LIMIT_OPEN_ORDER` would also seem gone.
  lookUp: async ({ order_id, symbol }, ask) => {
    const { orders } = (await ask(getPerpsOpenOrders({ limit: K_LIMIT_OPEN_ORDER, symbol }))).data.data;
    return orders.some((order) => order.order_id === order_id) ? undefined : GONE;
  },
};

const cancelMarket: MoneyMove<string, unknown> = {
  what: () => i18n.t('money.pro_cancel_all.label'),
  request: postCancelAllPerpsOrders,
  // One order is enough to know that the market isn't empty yet.
  lookUp: async (symbol, ask) =>
    (await ask(getPerpsOpenOrders({ limit: 1, symbol }))).data.data.orders.length > 0 ? undefined : GONE,
};

/**
 * `GONE` is compared by identity, so `lookUp` must return that very object. An order found gone
 * may have been filled, and isn't announced as cancelled.
 */
const tell = (outcome: MoneyOutcome<unknown>, text: string) => {
  if (outcome.is === 'done' && outcome.data !== GONE) ProPopupService.show({ text: i18n.t(text), iconType: 'check' });
};

export function useMutatePerpsCancelOrder() {
  const refreshSoon = useRefreshSoon();
  const { press, isBusy } = useMoneyRequest(cancelOne, { isRepeatable: true, onDone: refreshSoon });
  const cancel = async (order: OneOrder) => tell(await press(order), 'pro.order_canceled.success');
  return { cancel, isBusy };
}

const worst: MoneyOutcome<unknown>['is'][] = ['unknown', 'refused', 'left', 'done'];

/** Cancels all orders, with one request for each market that has any. */
export function useMutatePerpsCancelAllOrders() {
  const refreshSoon = useRefreshSoon();
  const { press, isBusy } = useMoneySteps(
    async (send, symbols: string[]) => {
      // Several orders of one market need one request: A, A, B gives A and B. At least one symbol
      // must be passed.
      const [first, ...others] = [...new Set(symbols)];
      // The first takes the road for all of them.
      const outcomes = [await send(cancelMarket, first!)];
      // If the first ends as `left`, nothing is sent for the others; otherwise they go out
      // together.
      if (outcomes[0]!.is !== 'left') {
        outcomes.push(...(await Promise.all(others.map((symbol) => send(cancelMarket, symbol)))));
      }
      // The worst outcome speaks for all: from `done`, `refused`, `done` comes `refused`, so
      // success isn't announced.
      return outcomes.sort((one, other) => worst.indexOf(one.is) - worst.indexOf(other.is))[0]!;
    },
    { isRepeatable: true, onDone: refreshSoon },
  );
  const cancelAll = async (symbols: string[]) => tell(await press(symbols), 'pro.futures.open_orders_canceled.success');
  return { cancelAll, isBusy };
}
