export { MarginUsageIndicator } from './MarginUsageIndicator';
export { PerpsLiquidationAlertBanner } from './PerpsLiquidationAlertBanner';
export { PerpsMarginDataSection } from './PerpsMarginDataSection';
export { openMarginDetails } from './PerpsMarginDetailBottomSheet';
export { PerpsMarginUsage } from './PerpsMarginUsage';
export { isNearLiquidation, marginUsageColors, usePerpsMargin, writeUsage } from './usage';
