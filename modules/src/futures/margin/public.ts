export { MarginUsageIndicator } from './MarginUsageIndicator';
export { PerpsLiquidationAlertBanner } from './PerpsLiquidationAlertBanner';
