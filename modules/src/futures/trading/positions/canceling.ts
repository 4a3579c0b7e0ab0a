/*
 * Cancels futures orders, a single one by its id or those of whole markets, and tells the customer
 * once it is done. Two moves describe what to send and how to find out what happened after a lost
 * answer; the hooks hand them to the shared money requests and pass the outcome on to one function
 * for the popup.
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
/**
 * Compares by identity: only the object that a lookup below returns counts, not an answer that
 * merely looks like it.
 */
const ifGone = (data: unknown) => (data === GONE ? i18n.t('money.pro_cancel.gone.label') : '');

type OneOrder = Pick<PerpsOrder, 'order_id' | 'symbol'>;

const nameOf = ({ order_id }: OneOrder) => `order ${order_id}`;
const nameOfAll = (symbol: string) => `orders ${symbol}`;

const cancelOne: MoneyMove<OneOrder, unknown> = {
  ends: nameOf,
  success: ifGone,
  what: ({ symbol: market }) => i18n.t('money.pro_cancel.label', { market }),
  request: ({ order_id }) => postCancelPerpsOrder(order_id),
  lookUp: async ({ order_id, symbol }, ask) => {
    const { orders } = (await ask(getPerpsOpenOrders({ limit: K_LIMIT_OPEN_ORDER, symbol }))).data.data;
    // Undefined means that the order is still open, so the cancel can't be taken as done.
    return orders.some((order) => order.order_id === order_id) ? undefined : GONE;
  },
};

const cancelMarket: MoneyMove<string, unknown> = {
  ends: nameOfAll,
  success: ifGone,
  what: () => i18n.t('money.pro_cancel_all.label'),
  request: postCancelAllPerpsOrders,
  // One order is enough to know that some are left, hence the limit of 1.
  lookUp: async (symbol, ask) =>
    (await ask(getPerpsOpenOrders({ limit: 1, symbol }))).data.data.orders.length > 0 ? undefined : GONE,
};

const tell = (outcome: MoneyOutcome<unknown>, text: string) => {
  // Other outcomes get no popup from here, so nothing is called canceled that may not be.
  if (outcome.is !== 'done') return;
  const gone = ifGone(outcome.data);
  ProPopupService.show(gone ? { text: gone } : { text: i18n.t(text), iconType: 'check' });
};

export function useMutatePerpsCancelOrder(order: OneOrder) {
  const refreshSoon = useRefreshSoon();
  const { press, isBusy } = useMoneyRequest(cancelOne, {
    isRepeatable: true,
    ends: [nameOf(order)],
    onDone: refreshSoon,
  });
  const cancel = async () => tell(await press(order), 'pro.order_canceled.success');
  return { cancel, isBusy };
}

/**
 * The place in this list is the rank, the worst first. For done, refused, done the ranks are 3, 1,
 * 3, so refused is what the whole press comes to.
 */
const worst: MoneyOutcome<unknown>['is'][] = ['unknown', 'refused', 'left', 'done'];

/** Cancels all orders, with one request for each market that has any. */
export function useMutatePerpsCancelAllOrders(markets: string[]) {
  const refreshSoon = useRefreshSoon();
  // A market with several orders comes in several times, but must get one request: BTC, ETH, BTC
  // becomes BTC, ETH.
  const symbols = [...new Set(markets)];
  const { press, isBusy } = useMoneySteps(
    async (send, wanted: string[]) => {
      const outcomes = await Promise.all(wanted.map((symbol) => send(cancelMarket, symbol)));
      return outcomes.sort((one, other) => worst.indexOf(one.is) - worst.indexOf(other.is))[0]!;
    },
    { isRepeatable: true, ends: symbols.map(nameOfAll), onDone: refreshSoon },
  );
  const cancelAll = async () => tell(await press(symbols), 'pro.futures.open_orders_canceled.success');
  return { cancelAll, isBusy };
}
