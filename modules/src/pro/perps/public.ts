export { isOfKind, type OrderKind, orderKinds } from './orders/kinds';
export { MarketName } from './orders/MarketName';
export { OrderRow } from './orders/OrderRow';
export { getSideLabel, SideBadge } from './orders/SideBadge';
export { useMarketAssets } from './orders/useMarketAssets';
export { useTriggerText } from './orders/useTriggerText';
