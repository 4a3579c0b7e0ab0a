export { TransactionItem } from './rows/TransactionItem';
