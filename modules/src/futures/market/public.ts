export { FuturesMarketCard } from './FuturesMarketCard';
export { default as FuturesMarketTab } from './FuturesMarketTab';
