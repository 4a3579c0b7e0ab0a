// Apart from the feature's other public parts: its rows must not load with them at start-up.
export { TransactionHistoryList } from './TransactionHistoryList';
