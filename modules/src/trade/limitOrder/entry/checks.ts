import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import type { LimitOrderSide } from '../api';

/** What the customer wants. */
type WantedOrder = { side: LimitOrderSide; price: Decimal; amount: Decimal; isRupiah: boolean };

/** What it must hold against, as decimal texts. What isn't known refuses nothing: the exchange decides then. */
export type Terms = {
  /** What the coin costs a buyer and brings a seller at this moment. */
  currentPrice?: string;
  /** Rupiah, for one order. */
  minimum?: string;
  maximum?: string;
  /** What the customer has of the currency that is spent. */
  balance?: string;
  /** Rupiah that open orders of this side may still hold. */
  allowance?: string;
  /** Rupiah that the order held before it is changed: it makes room for itself. */
  ownValue?: string;
};

type OrderProblem = 'price' | 'minimum' | 'maximum' | 'balance' | 'allowance';

/** What the order moves, at its own price. */
export const rupiahAndCoins = ({ price, amount, isRupiah }: WantedOrder) =>
  isRupiah
    ? { rupiah: amount, coins: price.isZero() ? bn(0) : amount.div(price) }
    : { rupiah: amount.times(price), coins: amount };

/** A limit order waits for a better price than today's. */
export const isPriceTooSoon = (side: LimitOrderSide, price: Decimal, current: Decimal) =>
  side === 'buy' ? price.gt(current) : price.lt(current);

/** What an order may come to beside the others that are open. */
export const roomBeside = ({ allowance, ownValue }: Terms) =>
  readDecimalText(allowance)?.plus(readDecimalText(ownValue) ?? 0);

/** The first thing that speaks against an order. The borders themselves are allowed. */
export function findProblem(order: WantedOrder, terms: Terms): OrderProblem | undefined {
  const current = readDecimalText(terms.currentPrice);
  if (current && isPriceTooSoon(order.side, order.price, current)) return 'price';

  const { rupiah, coins } = rupiahAndCoins(order);
  const isAbove = (value: Decimal, limit?: Decimal) => limit !== undefined && value.gt(limit);
  if (readDecimalText(terms.minimum)?.gt(rupiah)) return 'minimum';
  if (isAbove(rupiah, readDecimalText(terms.maximum))) return 'maximum';
  if (isAbove(order.side === 'buy' ? rupiah : coins, readDecimalText(terms.balance))) return 'balance';
  return isAbove(rupiah, roomBeside(terms)) ? 'allowance' : undefined;
}
