export { priceText } from './chart/chartPoints';
export {
  type EstimatedTradingPrice,
  useQueryEstimationTradingPrice,
  useQueryEstimationTradingPriceOnce,
} from './tradePrice/queries';
