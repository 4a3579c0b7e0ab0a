import { bn, type Decimal } from 'packages/utils/bn';
import { K_OPEN_ORDER_STATUS_FILLED, K_OPEN_ORDER_STATUS_PARTIALLY_FILLED } from '../constants';

type Order = { isMarketBuyOrder: boolean; status: string };

/** Such an order spends rupiah: what is left of them buys nothing more, so it is done. */
const isSpent = ({ isMarketBuyOrder, status }: Order) =>
  isMarketBuyOrder && status === K_OPEN_ORDER_STATUS_PARTIALLY_FILLED;

export const transformOrderStatus = (order: Order): string =>
  isSpent(order) ? K_OPEN_ORDER_STATUS_FILLED : order.status;

/** How much of an order is filled, as a share of 1. */
export const transformPercentage = ({
  amount,
  total,
  ...order
}: Order & { amount: Decimal; total: Decimal }): Decimal => (isSpent(order) ? bn(1) : amount.div(total));
