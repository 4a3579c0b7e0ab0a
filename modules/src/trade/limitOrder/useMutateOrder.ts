import i18n from 'packages/i18n';
import { type MoneyMove, useMoneySteps } from 'packages/network';
import { bn } from 'packages/utils/bn';
import {
  createOrder,
  editOrder,
  getOpenOrders,
  type LimitOrderCalculation,
  type LimitOrderSide,
  type RetailLimitOrder,
} from './api';
import { findOpenOrder } from './findOpenOrder';

type Order = {
  side: LimitOrderSide;
  currencyGroup: string;
  amount: string;
  /** "IDR" or the coin: what `amount` counts. */
  amountCurrency: string;
  targetPrice: string;
  /** What the exchange has made of that amount; missing where it didn't say. */
  calculated?: Pick<LimitOrderCalculation, 'base_amount' | 'quote_amount_with_tax'>;
};

type OrderChange = Order & { orderId: string };

const isAsWanted = (found: RetailLimitOrder, { amount, amountCurrency, targetPrice, calculated }: Order) => {
  const isSame = (one: string, other: string) => bn(one).eq(other);
  if (!isSame(found.target_price, targetPrice)) return false;
  if (calculated) {
    const { base_amount, quote_amount_with_tax } = calculated;
    return isSame(found.base_amount, base_amount) && isSame(found.quote_amount_with_tax, quote_amount_with_tax);
  }
  const amounts =
    amountCurrency === 'IDR' ? [found.quote_amount_with_tax, found.quote_amount_without_tax] : [found.base_amount];
  return amounts.some((known) => isSame(known, amount));
};

const filterOf = ({ currencyGroup, side }: Order) => ({ currency: currencyGroup, type: side });

// Orders to buy are listed with the rupiah that they hold.
const listOf = ({ side, currencyGroup }: Order) =>
  ({ name: 'OpenOrderDetailScreen', params: { currencyGroup: side === 'buy' ? 'IDR' : currencyGroup } }) as const;

/** After a lost answer it is looked for among the orders that are newer than any before the press. */
export const placeLimitOrder: MoneyMove<Order, unknown, string | undefined> = {
  name: 'limitOrder',
  what: ({ side, currencyGroup: currency }) =>
    i18n.t(side === 'buy' ? 'money.limit_buy.label' : 'money.limit_sell.label', { currency }),
  note: async (order, ask) => (await ask(getOpenOrders(filterOf(order)))).data.data[0]?.created_at,
  request: ({ currencyGroup: base, side, amount, amountCurrency, targetPrice }) =>
    createOrder({ amount, amountCurrency, base, quote: 'IDR', side, targetPrice }),
  lookUp: (order, ask, latest) =>
    findOpenOrder(ask, filterOf(order), (found) => (!latest || found.created_at > latest) && isAsWanted(found, order)),
  list: listOf,
};

const changeLimitOrder: MoneyMove<OrderChange, unknown> = {
  what: ({ currencyGroup: currency }) => i18n.t('money.limit_change.label', { currency }),
  request: editOrder,
  lookUp: (order, ask) =>
    findOpenOrder(ask, filterOf(order), (found) => found.order_id === order.orderId && isAsWanted(found, order)),
  list: listOf,
};

/** Places a limit order, or changes the open one that has the given id. */
export const useMutateOrder = () =>
  useMoneySteps((send, { orderId, ...order }: Order & { orderId?: string }) =>
    orderId ? send(changeLimitOrder, { ...order, orderId }) : send(placeLimitOrder, order),
  );
