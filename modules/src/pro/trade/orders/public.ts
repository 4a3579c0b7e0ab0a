// The customer's open spot orders, for pages that count them.
export { useOpenOrders, useOpenOrdersFeed } from './useOpenOrders';
