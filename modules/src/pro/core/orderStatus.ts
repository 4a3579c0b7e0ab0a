import i18n from 'packages/i18n';
import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import {
  K_OPEN_ORDER_STATUS_CANCELED,
  K_OPEN_ORDER_STATUS_FILLED,
  K_OPEN_ORDER_STATUS_PARTIALLY_FILLED,
  K_OPEN_ORDER_STATUS_PLACED,
  K_OPEN_ORDER_STATUS_REJECTED,
  K_ORDER_SIDE_BUY,
  K_ORDER_TYPE_MARKET,
} from './constants';
import { K_PERPS_PERP_SUFFIX } from './futures/constants';

// What the status of an order means, for spot and futures alike: forms, lists, histories and messages ask here.

type Progress = { isMarketBuyOrder: boolean; status: string };

/** Such an order spends rupiah: what is left of them buys nothing more, so it is done. */
const isSpent = ({ isMarketBuyOrder, status }: Progress) =>
  isMarketBuyOrder && status === K_OPEN_ORDER_STATUS_PARTIALLY_FILLED;

export const transformOrderStatus = (order: Progress): string =>
  isSpent(order) ? K_OPEN_ORDER_STATUS_FILLED : order.status;

/** How much of an order is filled, as a share of 1. */
export const transformPercentage = ({
  amount,
  total,
  ...order
}: Progress & { amount: Decimal; total: Decimal }): Decimal => (isSpent(order) ? bn(1) : amount.div(total));

type Order = { symbol: string; side: string; type: string; status: string; size?: string; cum_size?: string };

/** Who buys spot at the market's price names the money; all other orders name a size. */
const isForMoney = ({ symbol, side, type }: Pick<Order, 'symbol' | 'side' | 'type'>) =>
  type === K_ORDER_TYPE_MARKET && side === K_ORDER_SIDE_BUY && !symbol.endsWith(`-${K_PERPS_PERP_SUFFIX}`);

/** The status that a customer reads, and filters by. */
export const statusOf = (order: Pick<Order, 'symbol' | 'side' | 'type' | 'status'>): string =>
  transformOrderStatus({ isMarketBuyOrder: isForMoney(order), status: order.status });

/** Whether an order can still be filled. */
export const isWaiting = ({ status }: Pick<Order, 'status'>): boolean =>
  status === K_OPEN_ORDER_STATUS_PLACED || status === K_OPEN_ORDER_STATUS_PARTIALLY_FILLED;

/** How much of an order is filled, in whole per cent: 100 only where nothing is missing. */
export function filledPercent(order: Omit<Order, 'status'>): number {
  const filled = readDecimalText(order.cum_size);
  if (!filled?.gt(0)) return 0;
  const ordered = readDecimalText(order.size);
  if (isForMoney(order) || !ordered?.gt(0)) return 100;
  return Math.min(100, filled.times(100).div(ordered).dp(0, bn.ROUND_DOWN).toNumber());
}

/** What the exchange tells of an order that it has just taken, or its history after a lost answer. */
type Placed = { status?: string; cum_size?: string; type?: string; time_in_force?: string };

/**
 * What has become of a placed order. One that may not wait ends at once: with nothing, or with a part. Where the exchange
 * doesn't say how much was filled, it may be a part.
 */
export function outcomeOf({
  status,
  cum_size,
}: Placed): 'standing' | 'filled' | 'partlyFilled' | 'unfilled' | 'rejected' {
  if (status === K_OPEN_ORDER_STATUS_REJECTED) return 'rejected';
  if (status === K_OPEN_ORDER_STATUS_CANCELED) return readDecimalText(cum_size)?.isZero() ? 'unfilled' : 'partlyFilled';
  return status === K_OPEN_ORDER_STATUS_FILLED ? 'filled' : 'standing';
}

/** The same in every language. */
export const ORDER_REJECTED = 'Order Rejected';

/** Why a placed order has brought nothing, and never will. */
export function whyNothingCame(order: Placed): string | undefined {
  const outcome = outcomeOf(order);
  if (outcome === 'rejected') return ORDER_REJECTED;
  if (outcome !== 'unfilled') return undefined;
  // The market ends none that may wait: the customer has canceled it before the app found it.
  if (order.time_in_force === 'GTC') return i18n.t('pro.order_canceled.label');
  return i18n.t(order.type === K_ORDER_TYPE_MARKET ? 'pro.order_unfilled.market.label' : 'pro.order_unfilled.label');
}

/** What there is to say of an order that has brought less than was ordered. */
export const whatIsMissing = (order: Placed): string | undefined =>
  outcomeOf(order) === 'partlyFilled' ? i18n.t('pro.order_partly_filled.label') : undefined;
