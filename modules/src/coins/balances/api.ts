import type { FetchConfig } from 'packages/network';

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
type WireBalance = WalletBalance & { decimal_point?: number };

export type RefreshRate = { refresh_rate_seconds?: number };

/** The price of a currency in rupiah, and its changes in percent. */
export type MarketTicker = {
  /** "btc/idr" */
  pair: string;
  latestPrice: number;
  day: number;
  year: number;
};

export const getBalances = (): FetchConfig<{ data: { wallet_balances?: WireBalance[] | null } & RefreshRate }> => ({
  url: '/v3/wallet/balances',
  params: { hide_zero_balances: true },
  showSnackbarOnError: false,
});

/** The tickers of all pairs, or of one currency. */
export const getPriceChanges = (
  currencyGroup?: string,
): FetchConfig<{ data: { price_changes: MarketTicker[] } & RefreshRate }> => ({
  url: '/v3/trade/price-changes',
  params: { base: currencyGroup?.toLowerCase() },
  showSnackbarOnError: false,
});
