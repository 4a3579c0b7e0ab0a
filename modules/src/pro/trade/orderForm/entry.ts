import { type ProSymbolReference, roundDownByTickSize, stepByTick } from 'modules/pro/core/public';
import { readTyped, shareOf } from 'modules/shared/amount/entry';
import { toEntry } from 'modules/shared/amount/entryForm';
import { bn, type Decimal } from 'packages/utils/bn';
import { readTypedAmount } from 'packages/utils/readAmount';

export type OrderSide = 'BUY' | 'SELL';
export type OrderType = 'LIMIT' | 'MARKET';
export type TimeInForce = 'GTC' | 'FOK' | 'IOC';

/** What of a pair's rules decides about amounts, and with how many decimals its quote is counted. */
export type Rules = Pick<ProSymbolReference, 'priceTickSize' | 'quantityTickSize'> & { quoteDecimals: number };

/** An order while it is written. Amounts are in entry form, and absent as long as nobody has filled them in. */
export type OrderEntry = {
  side: OrderSide;
  type: OrderType;
  price?: string;
  /** How much of the coin. */
  amount?: string;
  /** What that comes to, or is to come to. */
  total?: string;
  /** The one that was typed last stays as it is; the other follows it and the price. */
  leading: 'amount' | 'total';
  timeInForce: TimeInForce;
  isPostOnly: boolean;
};

export const emptyOrder = (side: OrderSide = 'BUY', type: OrderType = 'LIMIT'): OrderEntry => ({
  side,
  type,
  leading: 'amount',
  timeInForce: 'GTC',
  isPostOnly: false,
});

/** The next order begins without amounts, so that nobody sends the same one again unseen; what was typed meanwhile stays. */
export const afterPlacing = (order: OrderEntry, sent: OrderEntry): OrderEntry =>
  order.leading === sent.leading && order[order.leading] === sent[sent.leading]
    ? { ...order, amount: undefined, total: undefined, leading: 'amount' }
    : order;

/** Long enough for the finest price; one off the tick is refused by name, and never changed in silence. */
export const PRICE_DECIMALS = 12;

const cutToTick = (amount: Decimal, { quantityTickSize }: Rules) => roundDownByTickSize(amount, quantityTickSize);

/** A market order names one amount, and a limit order without a price can't know the other. */
function follow(order: OrderEntry, rules: Rules): OrderEntry {
  const price = readTypedAmount(order.price);
  if (order.type === 'MARKET' || price.isZero()) return order;
  if (order.leading === 'total') {
    const amount = order.total && toEntry(cutToTick(readTypedAmount(order.total).div(price), rules).toFixed());
    return { ...order, amount };
  }
  // Whoever buys pays the last fraction as well.
  const rounding = order.side === 'BUY' ? bn.ROUND_UP : bn.ROUND_DOWN;
  const total = order.amount && toEntry(worthOf(order).dp(rules.quoteDecimals, rounding).toFixed());
  return { ...order, total };
}

const worthOf = ({ price, amount }: OrderEntry) => readTypedAmount(price).times(readTypedAmount(amount));

export const typePrice = (order: OrderEntry, typed: string, rules: Rules) =>
  follow({ ...order, price: readTyped(order.price ?? '0', typed, PRICE_DECIMALS) }, rules);

export const takePrice = (order: OrderEntry, price: number | string, rules: Rules) =>
  follow({ ...order, price: toEntry(bn(price).toFixed()) }, rules);

export function stepPrice(order: OrderEntry, direction: 1 | -1, rules: Rules): OrderEntry {
  const next = stepByTick(readTypedAmount(order.price), direction, rules.priceTickSize);
  return next ? takePrice(order, next.toFixed(), rules) : order;
}

export const amountDecimalsOf = ({ quantityTickSize }: Pick<Rules, 'quantityTickSize'>) => quantityTickSize.dp() ?? 0;

export const typeAmount = (order: OrderEntry, typed: string, rules: Rules) =>
  follow(
    { ...order, leading: 'amount', amount: readTyped(order.amount ?? '0', typed, amountDecimalsOf(rules)) },
    rules,
  );

export const typeTotal = (order: OrderEntry, typed: string, rules: Rules) =>
  follow({ ...order, leading: 'total', total: readTyped(order.total ?? '0', typed, rules.quoteDecimals) }, rules);

export const turnTo = (order: OrderEntry, change: Partial<Pick<OrderEntry, 'side' | 'type'>>, rules: Rules) =>
  follow({ ...order, ...change }, rules);

/** What the customer has of the pair's two assets; absent as long as it isn't known. */
export type Balances = { base?: Decimal; quote?: Decimal };

const paidFrom = ({ side }: OrderEntry, { base, quote }: Balances) => (side === 'BUY' ? quote : base);

/** A share of all that the order could be paid with, from 0 to 1, and never more than is there. */
export function takeShare(order: OrderEntry, share: number, balances: Balances, rules: Rules): OrderEntry {
  const balance = paidFrom(order, balances);
  if (!balance) return order;
  if (order.side === 'SELL') {
    const amount = toEntry(cutToTick(balance.times(share), rules).toFixed());
    return follow({ ...order, leading: 'amount', amount }, rules);
  }
  const bought = follow({ ...order, leading: 'total', total: shareOf(balance, share, rules.quoteDecimals) }, rules);
  // What whole ticks of the coin really come to is a hair less.
  return bought.type === 'LIMIT' && bought.amount ? follow({ ...bought, leading: 'amount' }, rules) : bought;
}

/** How much of the balance the order takes, in whole per cent up to 100. */
export function percentOf(order: OrderEntry, balances: Balances): number {
  const wanted = readTypedAmount(order.side === 'BUY' ? order.total : order.amount);
  const balance = paidFrom(order, balances);
  if (!balance || wanted.isZero()) return 0;
  if (balance.lte(wanted)) return 100;
  return wanted.div(balance).times(100).dp(0, bn.ROUND_HALF_UP).toNumber();
}

/** The order in plain decimals, as it is sent. */
export function readOrder(order: OrderEntry, rules: Rules) {
  const { side, type } = order;
  const amount = cutToTick(readTypedAmount(order.amount), rules);
  const price = readTypedAmount(order.price);
  const total = readTypedAmount(order.total);
  // Whole ticks of the coin come to a little less than a total that was typed.
  const value = type === 'LIMIT' ? price.times(amount).dp(rules.quoteDecimals, bn.ROUND_UP) : total;
  return { side, type, price, amount, value, cost: bn.max(total, value) };
}
export type ReadOrder = ReturnType<typeof readOrder>;
