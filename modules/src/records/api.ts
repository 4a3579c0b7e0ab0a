import i18n from 'packages/i18n';
import type { FetchConfig } from 'packages/network';
import type { TransactionRecord, TransactionType } from './types';

export type HistoryRequest = {
  currency?: string;
  txType?: TransactionType;
  /** Milliseconds since 1970. */
  startTimestamp?: number;
  endTimestamp?: number;
};

type Transactions = { payload?: TransactionRecord[] | null };

/** Newest first; the exchange decides how many. */
export const getTransactions = (params: HistoryRequest): FetchConfig<Transactions> => ({
  url: '/v1/wallet/history/list',
  params,
  showSnackbarOnError: false,
});

export const getTransaction = (transactionId: string): FetchConfig<{ payload: TransactionRecord }> => ({
  // Links bring any text.
  url: `/v1/wallet/history/${encodeURIComponent(transactionId)}`,
  headers: { 'Accept-Language': i18n.language },
});

/** Where there are none, the list may be missing. */
export function listedIn({ payload }: Transactions): TransactionRecord[] {
  if (payload && !Array.isArray(payload)) throw new Error('No list of transactions');
  return payload ?? [];
}
