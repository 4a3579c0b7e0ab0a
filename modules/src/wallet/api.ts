import type { FetchConfig } from 'packages/network';

/** A currency that the exchange knows, the rupiah among them. */
export type SupportedCurrency = {
  /** Its code, "BTC": what everything else is joined by. */
  currencyGroup: string;
  currency_id: number;
  name: string;
  /** Stands before amounts, "Rp". */
  currencySymbol: string;
  logo: string;
  color: string;
  decimal_point: number;
  is_upcoming: boolean;
};

export type WalletBalance = {
  /** A `currencyGroup`. */
  currency: string;
  /** Decimal text, to be divided by 10 to the power of `decimal_point`. */
  amount: string;
  decimal_point?: number;
  /** The same amount in the currency's own unit. */
  summarized_balance?: string;
  /** Rupiah for one unit. */
  exchange_rate?: string;
};

export const getSupportedCurrencies = (isAllowUpcoming: boolean): FetchConfig<{ payload: SupportedCurrency[] }> => ({
  url: '/v2/wallet/supportedCurrencies',
  params: { is_allow_upcoming: isAllowUpcoming },
});

export const getBalances = (): FetchConfig<{ data: { wallet_balances?: WalletBalance[] } }> => ({
  url: '/v3/wallet/balances',
  params: { hide_zero_balances: true },
  showSnackbarOnError: false,
});
