export { priceText } from './chart/chartPoints';
export { useQueryEstimationTradingPrice, useQueryEstimationTradingPriceOnce } from './tradePrice/queries';
