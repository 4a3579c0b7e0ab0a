// Apart from the feature's other public parts: the pages' own rows must not load with them at start-up.
export { TradingHistoryTransactionList } from '../history/TradingHistoryTransactionList';
export { MarketDetailOrderTab } from './MarketDetailOrderTab';
