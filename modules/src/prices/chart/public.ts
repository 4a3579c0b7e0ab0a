// Apart from the feature's other public parts: the drawings must not load with them at start-up.
export { MarketChart } from './MarketChart';
export { useQueryPrices } from './prices';
export { useEstimationPriceInfoPopups, usePriceAlertInfoPopup } from './useEstimationPriceInfoPopups';
