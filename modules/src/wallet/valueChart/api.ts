import type { FetchConfig } from 'packages/network';

/** What the whole wallet, or one currency in it, was worth. */
export type AccountValuePoint = {
  /** ISO time. */
  at: string;
  /** Decimal text. */
  balance_idr: string;
};

type Series = { data: { charts: AccountValuePoint[] } };

export const fetchAccountValueChart = (params: { timeframe?: string }): FetchConfig<Series> => ({
  url: '/v3/wallet/account-value-chart',
  params,
  showSnackbarOnError: false,
});

export const fetchAssetValueChart = (params: { timeframe?: string; currency: string }): FetchConfig<Series> => ({
  url: '/v3/wallet/asset-value-chart',
  params,
  showSnackbarOnError: false,
});
