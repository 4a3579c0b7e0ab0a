import { useQueryTransactionHistory } from 'modules/records/public';
import { hasNoAnswer } from 'packages/network';

/** What the customer has done with their money so far, by the newest page of the history. */
export function useHasTransaction(filters?: Parameters<typeof useQueryTransactionHistory>[0]) {
  const query = useQueryTransactionHistory(filters);
  const { data: transactionData = [] } = query;
  return {
    transactionData,
    hasTransaction: transactionData.length > 0,
    hasTradingTransaction: transactionData.some(({ transaction_type }) => transaction_type === 'trading'),
    isLoadingTransaction: query.data === undefined && !hasNoAnswer(query),
    /** Nobody knows then whether there are any. */
    hasFailed: hasNoAnswer(query),
  };
}
