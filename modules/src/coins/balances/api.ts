import { request } from 'packages/network';
import { amount, type Formed, maybe, number, text } from 'packages/network/form';

/** What the customer has of a currency, in whole units throughout; rupiah for "IDR". */
export type WalletBalance = {
  /** A `currencyGroup`. */
  currency: string;
  /** Free to trade, send or lock. */
  amount?: string;
  /** With what open orders hold back: what lists and totals count. */
  summarized_balance?: string;
  /** Rupiah for one unit. */
  exchange_rate?: string;
};

/** Here `amount` counts smallest units. */
const balance = {
  currency: text,
  amount: maybe(amount),
  decimal_point: maybe(number),
  summarized_balance: maybe(amount),
  exchange_rate: maybe(amount),
};

/** The price of a currency in rupiah, and its changes in percent. */
const ticker = {
  /** "btc/idr" */
  pair: text,
  latestPrice: number,
  day: maybe(number),
  year: maybe(number),
};
export type MarketTicker = Formed<typeof ticker>;

export const getBalances = () =>
  request({
    url: '/v3/wallet/balances',
    params: { hide_zero_balances: true },
    // The balances are left out for somebody without any.
    answer: { data: { wallet_balances: maybe([balance]), refresh_rate_seconds: maybe(number) } },
    showSnackbarOnError: false,
  });

/** The tickers of all pairs, or of one currency. */
export const getPriceChanges = (currencyGroup?: string) =>
  request({
    url: '/v3/trade/price-changes',
    params: { base: currencyGroup?.toLowerCase() },
    answer: { data: { price_changes: [ticker], refresh_rate_seconds: maybe(number) } },
    showSnackbarOnError: false,
  });
