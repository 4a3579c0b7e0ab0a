// For other places that show a customer's futures.
export { CancelAllPerpsOrders } from './CancelAllPerpsOrders';
export { EmptyPerpsOrdersList } from './EmptyPerpsOrdersList';
export { PerpsMaintenanceMarginUsageBar } from './PerpsMaintenanceMarginUsageBar';
export { PerpsOpenOrderCard } from './PerpsOpenOrderCard';
export { PerpsOpenPositionItem } from './PerpsOpenPositionItem';
export { PerpsPositionCard } from './PerpsPositionCard';
