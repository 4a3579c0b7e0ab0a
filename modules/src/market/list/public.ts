// Apart from the feature's other public parts: rows must not load with them at start-up.
export { MarketTokenSummaryCardV2 } from './MarketTokenSummaryCardV2';
export { useMarketListDataV2 } from './useMarketListDataV2';
