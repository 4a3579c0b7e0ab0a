export { FuturesMarketCard } from './FuturesMarketCard';
