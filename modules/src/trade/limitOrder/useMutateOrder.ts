import { getTransactions, isOfAmount, type TransactionRecord } from 'modules/records/public';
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

const getTrades = ({ currencyGroup }: Order) => getTransactions({ txType: 'trading', currency: currencyGroup });

/** An order that was filled at once is listed among the trades. */
const isFilled = (trade: TransactionRecord, { side, amount, amountCurrency, calculated }: Order) => {
  const [coins, rupiah] = side === 'buy' ? (['PAYOUT', 'PAY'] as const) : (['PAY', 'PAYOUT'] as const);
  const isRupiah = amountCurrency === 'IDR' && !calculated;
  return isOfAmount(trade, calculated?.base_amount ?? amount, 'total_amount', isRupiah ? rupiah : coins);
};

type Before = {
  /** When the newest open order was made. */
  latest?: string;
  trades: string[];
};

/** After a lost answer it is looked for among the orders and trades that were not there before the press. */
export const placeLimitOrder: MoneyMove<Order, unknown, Before> = {
  name: 'limitOrder',
  what: ({ side, currencyGroup: currency }) =>
    i18n.t(side === 'buy' ? 'money.limit_buy.label' : 'money.limit_sell.label', { currency }),
  note: async (order, ask) => {
    const [orders, trades] = await Promise.all([ask(getOpenOrders(filterOf(order))), ask(getTrades(order))]);
    return {
      latest: orders.data.data[0]?.created_at,
      trades: trades.data.payload.map(({ transaction_id }) => transaction_id),
    };
  },
  request: ({ currencyGroup: base, side, amount, amountCurrency, targetPrice }) =>
    createOrder({ amount, amountCurrency, base, quote: 'IDR', side, targetPrice }),
  lookUp: async (order, ask, { latest, trades }) => {
    const isNew = (found: RetailLimitOrder) => !latest || found.created_at > latest;
    const open = await findOpenOrder(ask, filterOf(order), (found) => isNew(found) && isAsWanted(found, order));
    if (open) return open;
    const now = (await ask(getTrades(order))).data.payload;
    return now.find((trade) => !trades.includes(trade.transaction_id) && isFilled(trade, order));
  },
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
