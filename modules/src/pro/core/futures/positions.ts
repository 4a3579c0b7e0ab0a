import type { PerpsPosition } from '../stores/usePerpsStore';
import type { PerpsPositionRow } from './api';
import { K_DEFAULT_INITIAL_MARGIN_REQUIREMENT } from './constants';

/** A position as screens know it. What the exchange leaves out is 0. */
export const readPosition = (row: PerpsPositionRow): PerpsPosition => ({
  symbol: row.symbol,
  size: row.size,
  value: row.value ?? 0,
  leverage: row.leverage ?? 0,
  entryPrice: row.entry_price ?? 0,
  markPrice: row.mark_price ?? 0,
  liquidationPrice: row.liquidation_price ?? 0,
  initialMarginRequirement: row.initial_margin_requirement ?? K_DEFAULT_INITIAL_MARGIN_REQUIREMENT,
  maintenanceMargin: row.maintenance_margin ?? 0,
  orderMargin: row.order_margin ?? 0,
  openOrderBuyCost: row.open_order_buy_cost ?? 0,
  openOrderBuyQuantity: row.open_order_buy_quantity ?? 0,
  openOrderSellCost: row.open_order_sell_cost ?? 0,
  openOrderSellQuantity: row.open_order_sell_quantity ?? 0,
  realizedPnL: row.realised_pnl ?? 0,
  unrealizedPnL: row.unrealised_pnl ?? 0,
  riskLimit: row.risk_limit ?? 0,
  deleveragePercentile: row.deleverage_percentile ?? 0,
  updatedTime: row.updated_time,
});

/** Those that hold something, market by market. */
export const openPositionsIn = (rows: PerpsPositionRow[]): PerpsPosition[] =>
  rows
    .filter(({ size }) => size !== 0)
    .sort((one, other) => (one.symbol < other.symbol ? -1 : 1))
    .map(readPosition);
