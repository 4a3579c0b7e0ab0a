import i18n from 'packages/i18n';
import { request } from 'packages/network';
import { maybe, type Reader, readerOf } from 'packages/network/form';
import { type TransactionRecord, type TransactionType, transactionRecord } from './types';

type HistoryRequest = {
  currency?: string;
  txType?: TransactionType;
  /** Milliseconds since 1970. */
  startTimestamp?: number;
  endTimestamp?: number;
};

const readRecord = readerOf(transactionRecord);

/** Coins whose decimals nobody knows would be written as rupiah, a hundred million times too many. */
const record: Reader<TransactionRecord> = (value) => {
  const known = readRecord(value);
  const isWritable = (side?: { currency: string }) =>
    !side ||
    side.currency.startsWith('IDR') ||
    known?.currency_metadata.some(({ currency }) => currency === side.currency);
  return known && isWritable(known.transaction_amount) && isWritable(known.trading_payout_amount) ? known : undefined;
};

/** Newest first; the exchange decides how many. */
export const getTransactions = (params: HistoryRequest) =>
  request({
    url: '/v1/wallet/history/list',
    params,
    // Where there are none, the list may be missing.
    answer: { payload: maybe([record]) },
    showSnackbarOnError: false,
  });

export const getTransaction = (transactionId: string) =>
  request({
    // Links bring any text.
    url: `/v1/wallet/history/${encodeURIComponent(transactionId)}`,
    headers: { 'Accept-Language': i18n.language },
    answer: { payload: record },
  });
