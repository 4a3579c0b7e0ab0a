import {
  transformOrderStatus as effectiveStatus,
  K_OPEN_ORDER_STATUS_CANCELED,
  K_ORDER_SIDE_BUY,
  K_ORDER_TYPE_MARKET,
} from 'modules/pro/core/public';
import type { SpotOrder } from '../orders/spotOrder';
import { type HistoryFilters, K_HISTORY_FILTER_ALL } from './filters';

/** Who buys at the market's price names the money: once something was bought with it, the order is done. */
export const transformOrderStatus = ({ type, side, status }: Pick<SpotOrder, 'type' | 'side' | 'status'>): string =>
  effectiveStatus({ isMarketBuyOrder: type === K_ORDER_TYPE_MARKET && side === K_ORDER_SIDE_BUY, status });

const isWanted = (wanted: string, value: string) => wanted === K_HISTORY_FILTER_ALL || wanted === value;

export const matchesOrder = (
  order: Pick<SpotOrder, 'type' | 'side' | 'status'>,
  { side, status }: Pick<HistoryFilters['orders'], 'side' | 'status'>,
  isCanceledHidden: boolean,
): boolean =>
  isWanted(side, order.side) &&
  isWanted(status, transformOrderStatus(order)) &&
  !(isCanceledHidden && order.status === K_OPEN_ORDER_STATUS_CANCELED);
