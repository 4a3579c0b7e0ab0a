/*
 * Decides whether an order passes the side and status of a filter; its market and days aren't
 * looked at.
 */
import { K_OPEN_ORDER_STATUS_CANCELED, statusOf } from 'modules/pro/core/public';
import type { SpotOrder } from '../orders/spotOrder';
import { type HistoryFilters, K_HISTORY_FILTER_ALL } from './filters';

const isWanted = (wanted: string, value: string) => wanted === K_HISTORY_FILTER_ALL || wanted === value;

/**
 * The wanted status is compared with what statusOf makes of the order, but hiding goes by the
 * order's raw status.
 */
export const matchesOrder = (
  order: Pick<SpotOrder, 'symbol' | 'type' | 'side' | 'status'>,
  { side, status }: Pick<HistoryFilters['orders'], 'side' | 'status'>,
  isCanceledHidden: boolean,
): boolean =>
  isWanted(side, order.side) &&
  isWanted(status, statusOf(order)) &&
  !(isCanceledHidden && order.status === K_OPEN_ORDER_STATUS_CANCELED);
