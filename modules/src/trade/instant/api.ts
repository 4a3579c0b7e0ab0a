import i18n from 'packages/i18n';
import type { FetchConfig } from 'packages/network';
import type { TradeQuote } from '../routes';

export type TradeToLock = {
  /** A whole number of the smallest units of `currencyAmount`. */
  amount: string;
  /** "IDR" or the coin: what the customer has typed. */
  currencyAmount: string;
  fromCurrency: string;
  toCurrency: string;
};

export const lockTrade = (payload: TradeToLock): FetchConfig<{ payload: TradeQuote }> => ({
  method: 'POST',
  url: '/v2/trade/lock',
  headers: { 'Accept-Language': i18n.language },
  data: { payload },
});

export type TradeAnswer = { payload: { transactionId?: string } };

export const placeTrade = (quote: TradeQuote): FetchConfig<TradeAnswer> => ({
  method: 'POST',
  url: '/v2/trade',
  showSnackbarOnError: false,
  data: { payload: quote },
});
