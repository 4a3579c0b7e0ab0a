export { HomeSpotAndPerpsSection } from './home/HomeSpotAndPerpsSection';
export { ProMarketDrawerV2 } from './screens/ProMarketDrawerV2';
export { SimpleChartLine } from './topMarkets/SimpleChartLine';
export { ProWatchlistCategory } from './watchlist/api';
export { ProWatchlistToggle } from './watchlist/ProWatchlistToggle';
