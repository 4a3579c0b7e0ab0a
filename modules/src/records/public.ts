export { getTransaction, getTransactions } from './api';
export { byDay } from './byDay';
export { DayTitle } from './DayTitle';
export { useQueryTransactionDetail, useQueryTransactionHistory, type WantedTransactions } from './queries';
export { isOfAmount, recordedMove, useRevenueMove } from './recordedMove';
export {
  getFilteredIDRTFees,
  getIDRTFeeTexts,
  getIsInternalTransfer,
  getStatusNote,
  getTokenInBrackets,
  getTransactionIconColor,
  getTransactionStatus,
} from './rules';
export { TransactionItemIcon } from './TransactionItemIcon';
export {
  TransactionItemExchangeText,
  TransactionItemStatusText,
  TransactionItemValueTextV2,
  TransactionStatusDetailText,
} from './texts';
export { getAmount, getAmountNumber, getExchangeValue, isTrade } from './trades/amounts';
export {
  getTradedCurrencyGroup,
  getTradingWalletNonIDR,
  getTransactionTradingDirection,
  getWalletByCurrency,
  type TradingDirection,
} from './trades/direction';
export { decimalInputFormatter, replaceCommaWithDot, replaceDotWithComma } from './trades/typedPrice';
export type * from './types';
export { additionalFee } from './types';
