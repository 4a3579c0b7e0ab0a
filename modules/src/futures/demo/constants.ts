import type { OrderbookLevel } from 'modules/pro/core/public';

// The trade for practice: one order on a market that stands still.

export const K_PERPS_DEMO_SYMBOL = 'BTCUSDT-PX';
export const K_PERPS_DEMO_UNDERLYING_ASSET = 'BTC';
export const K_PERPS_DEMO_SETTLEMENT_ASSET = 'USDT';
export const K_PERPS_DEMO_LEVERAGE = 25;
/** As it stands in the field. */
export const K_PERPS_DEMO_EXPECTED_QTY_SIZE = '0,1';
export const K_PERPS_DEMO_ESTIMATED_SIZE = '9000';
export const K_PERPS_DEMO_ESTIMATED_MARGIN_COST = '360';

export const K_PERPS_DEMO_MARK_PRICE_BEFORE_TRADED = 89995;
export const K_PERPS_DEMO_LAST_TRADED_PRICE_BEFORE_TRADED = 89995;
export const K_PERPS_DEMO_MARK_PRICE_AFTER_TRADED = 90000;
export const K_PERPS_DEMO_LAST_TRADED_PRICE_AFTER_TRADED = 90000;
export const K_PERPS_DEMO_PRICE_DECIMAL_PLACES = 0;
export const K_PERPS_DEMO_QTY_DECIMAL_PLACES = 1;
export const K_PERPS_DEMO_ORDERBOOK_LEVEL_COUNT = 6;
export const K_PERPS_DEMO_ORDERBOOK_PRICE_ITEM_HEIGHT = 25;

export const K_PERPS_DEMO_PLACE_ORDER_STEP = 1;
export const K_PERPS_DEMO_MONITORING_POSITION_STEP = 2;
export const K_PERPS_DEMO_CLOSE_POSITION_STEP = 3;
export const K_PERPS_DEMO_START_VERIFICATION_STEP = 4;

/** What there is to trade with, by step: the margin of the position is missing, then its profit has come. */
export const availableMargins: Record<number, number> = { 1: 2000, 2: 1910, 3: 2405, 4: 2405 };

export const K_PERPS_DEMO_POSITION_BEFORE = {
  size: 0.1,
  entryPrice: 90000,
  markPrice: 90000,
  value: 9000,
  unrealizedPnL: 0,
  leverage: K_PERPS_DEMO_LEVERAGE,
  estimatedLiquidationPrice: 70000,
  maintenanceMargin: 90,
  marginRatio: 0.045,
};
export const K_PERPS_DEMO_POSITION_AFTER: typeof K_PERPS_DEMO_POSITION_BEFORE = {
  ...K_PERPS_DEMO_POSITION_BEFORE,
  markPrice: 95000,
  value: 9500,
  unrealizedPnL: 500,
  marginRatio: 0.048,
};

const level = (price: number, amountQuote: number, openOrders: number, totalBase: number, totalQuote: number) => ({
  price,
  amountBase: 0.1,
  amountQuote,
  openOrders,
  totalBase,
  totalQuote,
});

export const K_PERPS_DEMO_ASKS_BEFORE_TRADED: OrderbookLevel[] = [
  level(90010, 93375, 4, 1.5, 155375),
  level(90005, 43400, 2, 1, 62000),
  level(90000, 18600, 1, 0.5, 18600),
];
/** The order has taken the best of them whole. */
export const K_PERPS_DEMO_ASKS_AFTER_TRADED = K_PERPS_DEMO_ASKS_BEFORE_TRADED.slice(0, -1);
export const K_PERPS_DEMO_BIDS: OrderbookLevel[] = [
  level(89990, 31000, 2, 0.5, 31000),
  level(89980, 46425, 5, 1, 77425),
  level(89970, 61750, 10, 1.5, 139175),
];
