import { type Ask, useFetch } from 'packages/network';
import { useCallback } from 'react';
import { getTransactions, type HistoryRequest } from './api';
import type { TransactionRecord } from './types';

// Without this look nothing is sent, so the customer has to know that it failed.
const lookAloud = (filter: HistoryRequest) => ({ ...getTransactions(filter), showSnackbarOnError: true });

/**
 * Finds what a lost answer would have told of. Before the money moves it notes what the history holds:
 *
 *     const noteHistory = useNewTransaction();
 *     useMoneyRequest(async (form: Form) => {
 *       const findNew = await noteHistory({ txType: 'withdraw' }, (record) => isFor(form, record));
 *       return { request, lookUp: async (ask) => answerOf(await findNew(ask)), showList };
 *     });
 */
export function useNewTransaction() {
  const look = useFetch(lookAloud);
  return useCallback(
    async (filter: HistoryRequest, matches: (record: TransactionRecord) => boolean = () => true) => {
      const before = (await look(filter)).data.payload;
      const known = new Set(before.map(({ transaction_id }) => transaction_id));
      return async (ask: Ask): Promise<TransactionRecord | undefined> => {
        const now = (await ask(getTransactions(filter))).data.payload;
        return now.find((record) => !known.has(record.transaction_id) && matches(record));
      };
    },
    [look],
  );
}
