export { K_ESTIMATE_TIME_SEND_BY_BLOCKCHAIN, K_TIME_IDENTIFIER } from './constants';
export { getTransaction, getTransactions } from './record/api';
export { byDay } from './record/byDay';
export { DayTitle } from './record/DayTitle';
export { useQueryTransactionDetail, useQueryTransactionHistory } from './record/queries';
export {
  getFilteredIDRTFees,
  getIDRTFeeTexts,
  getIsInternalTransfer,
  getTransactionIconColor,
  getTransactionSign,
  getTransactionStatus,
  getTransactionTextColor,
} from './record/rules';
export { TransactionItemIcon } from './record/TransactionItemIcon';
export {
  TransactionItemExchangeText,
  TransactionItemStatusText,
  TransactionItemValueTextV2,
  TransactionStatusDetailText,
} from './record/texts';
export type * from './record/types';
export { useNewTransaction } from './record/useNewTransaction';
export { useRecordedMove } from './record/useRecordedMove';
