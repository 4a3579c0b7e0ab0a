import i18n from 'packages/i18n';
import { request } from 'packages/network';
import { type Reader, readerOf, text } from 'packages/network/form';
import type { TradeQuote } from '../routes';

type TradeToLock = {
  /** A whole number of the smallest units of `currencyAmount`. */
  amount: string;
  /** "IDR" or the coin: what the customer has typed. */
  currencyAmount: string;
  fromCurrency: string;
  toCurrency: string;
};

const readSides = readerOf({ debit: {}, credit: {} });
/** It goes back unchanged when the customer confirms. */
const quote: Reader<TradeQuote> = (value) => readSides(value) && (value as TradeQuote);

export const lockTrade = (payload: TradeToLock) =>
  request({
    method: 'POST',
    url: '/v2/trade/lock',
    headers: { 'Accept-Language': i18n.language },
    data: { payload },
    answer: { payload: quote },
  });

export const placeTrade = (quote: TradeQuote) =>
  request({
    method: 'POST',
    url: '/v2/trade',
    showSnackbarOnError: false,
    data: { payload: quote },
    answer: { payload: { transactionId: text } },
  });
